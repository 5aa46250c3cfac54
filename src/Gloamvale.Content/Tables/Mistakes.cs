namespace Gloamvale.Content.Tables;

/// <summary>What authors have to mend before the tables can be built, each said once.</summary>
internal sealed class Mistakes
{
    private readonly HashSet<string> _known = [];
    private readonly List<string> _messages = [];

    public IReadOnlyList<string> Messages => _messages;

    public void Add(Place place, string key, string message)
    {
        var text = key.Length > 0 ? $"{place}: {key}: {message}" : $"{place}: {message}";
        if (_known.Add(text))
        {
            _messages.Add(text);
        }
    }
}

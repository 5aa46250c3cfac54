namespace InGame;

/// <summary>The lines that the message window holds.</summary>
public sealed class MessageLines
{
    private const int Shown = 2;

    private readonly Queue<string> _lines = [];

    public bool IsOverfull => _lines.Count > Shown;

    public void Add(string[] lines) => Array.ForEach(lines, _lines.Enqueue);

    /// <summary>Leaves the newest lines that the window can show.</summary>
    public void Compact()
    {
        while (IsOverfull)
        {
            _lines.Dequeue();
        }
    }

    public void Clear() => _lines.Clear();

    public string ToText() => string.Join('\n', _lines);
}

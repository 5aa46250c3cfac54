using Quarn;

namespace PvCommon.Storage;

/// <summary>One entry of the preferences, held in memory. Flushing stores it, and so does closing after a change.</summary>
public sealed class NookboxStream : MemoryStream
{
    private readonly IKeyValueStorage _preferences;
    private string _stored;

    public NookboxStream(string key, IKeyValueStorage preferences)
    {
        (Key, _preferences) = (key, preferences);
        _stored = preferences.Read(key) ?? "";
        Write(Convert.FromBase64String(_stored));
        Position = 0;
    }

    public string Key { get; }

    /// <summary>A refusal is only logged.</summary>
    public override void Flush()
    {
        try
        {
            Store();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    protected override void Dispose(bool disposing)
    {
        var isOpen = disposing && CanRead;
        base.Dispose(disposing);
        if (isOpen && !ToArray().AsSpan().SequenceEqual(Convert.FromBase64String(_stored)))
        {
            Store();
        }
    }

    private void Store()
    {
        var text = Convert.ToBase64String(ToArray());
        _preferences.Write(Key, text);
        _stored = text;
    }
}

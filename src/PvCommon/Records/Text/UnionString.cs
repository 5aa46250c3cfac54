namespace GeneratedCommon.Text;

/// <summary>Text in either of its forms, or nothing.</summary>
public readonly struct UnionString
{
    private readonly object? _text;
    private readonly int _offset;
    private readonly int _count;

    public UnionString(string? text) => _text = text;

    public UnionString(Utf8String text) => (_text, _offset, _count) = (text.Buffer.Array, text.Buffer.Offset, text.Buffer.Count);

    public bool IsNull => _text is null;

    public bool IsString => _text is string;

    public bool IsUtf8 => _text is byte[];

    public string? String => (string?)_text;

    public Utf8String Utf8 => _text is null ? default : new((byte[])_text, _offset, _count);

    public static implicit operator UnionString(string? text) => new(text);

    public static implicit operator UnionString(Utf8String text) => new(text);
}

namespace GeneratedCommon.Serialization.Json;

/// <summary>A place in a text. The first line's columns begin at 1, every later line's at 0.</summary>
public readonly record struct TextLocation(int Row, int Column)
{
    public override string ToString() => $"{Row}, {Column}";
}

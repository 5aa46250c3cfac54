using GeneratedCommon.Text;

namespace GeneratedCommon.Serialization.Json;

/// <summary>Where the reader found something wrong.</summary>
/// <param name="data">The whole input.</param>
/// <param name="begin">Where the value that can't be read begins.</param>
/// <param name="end">How far the reader got.</param>
/// <param name="keys">The names of the members that lead there, outermost first.</param>
public sealed class JsonDiagnostics(byte[] data, int begin, int end, IReadOnlyList<string> keys)
{
    public int Begin { get; } = begin;

    public int End { get; } = end;

    public IReadOnlyList<string> Keys { get; } = keys;

    public Utf8String Data => new(data);

    public Utf8String Token => new(data, Begin, End - Begin);

    public string Key => string.Join(".", Keys);

    public TextLocation Location
    {
        get
        {
            var before = data.AsSpan(0, Begin);
            var line = before[(before.LastIndexOf((byte)'\n') + 1)..];
            var row = before.Count((byte)'\n') + 1;
            var column = Utf8Decoder.GetLength(line.ToArray()) - line.Count((byte)'\r');
            return new(row, row == 1 ? column + 1 : column);
        }
    }

    public override string ToString() => $"token: ({Token}), row/col: ({Location}) range: ({Begin}, {End - Begin})";
}

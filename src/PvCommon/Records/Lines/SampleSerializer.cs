/*
 * Writes a value as lines in the order that SampleDeserializer takes them. Write calls itself for
 * elements and fields, and everything gathers in one StringBuilder, which Full encodes as UTF-8. A
 * null at the top writes nothing, while a null inside throws.
 */
using System.Collections;
using System.Globalization;
using System.Text;
using GeneratedCommon.Reflection;

namespace GeneratedCommon.Serialization;

public sealed class SampleSerializer : ISerializer
{
    private readonly StringBuilder _lines = new();

    public ArraySegment<byte> Full => Encoding.UTF8.GetBytes(_lines.ToString());

    public void Serialize(object? value)
    {
        if (value is not null)
        {
            Write(value, depth: 1);
        }
    }

    public void Dispose() => _lines.Clear();

    private void Write(object? value, int depth)
    {
        var info = TypeRepository.Get(value?.GetType() ?? throw new NotSupportedException("A line can't say null."));
        // Comes before the sequence test because a string is IEnumerable too and would go out as a
        // count and characters.
        if (info.IsSimple)
        {
            WriteLine(value);
        }
        else if (value is IEnumerable sequence)
        {
            // The count must stand before the elements, so the sequence is run through once and
            // kept.
            var elements = sequence.Cast<object?>().ToList();
            WriteLine(elements.Count);
            elements.ForEach(element => Write(element, depth));
        }
        else
        {
            WriteRecord((ComplexTypeInfo)info, value, depth);
        }
    }

    private void WriteRecord(ComplexTypeInfo info, object record, int depth)
    {
        // Stops a ring of records with an exception at depth 65, before the stack runs out.
        info.CheckDepth(depth);
        if (info.Discriminator is { } kind)
        {
            WriteLine(kind);
        }

        foreach (var field in info.Fields)
        {
            WriteLine(field.Key);
            Write(info.GetAccessor(record)!.Get(field.Index), depth + 1);
        }
    }

    private void WriteLine(object value)
    {
        // The invariant culture writes 1.5 with a point, as the reader expects. A line break
        // inside a text would shift every line after it, so it is refused.
        var line = Convert.ToString(value, CultureInfo.InvariantCulture);
        _lines.AppendLine(line.AsSpan().ContainsAny('\r', '\n') ? throw new NotSupportedException("A line can't hold a line break.") : line);
    }
}

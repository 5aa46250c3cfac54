/*
 * Splits the input into lines at once and then takes them from the front of one queue, guided by
 * the type descriptions. Read picks the form: one line for a simple value, a count before an
 * array's elements, or key and value pairs for a record. Arrays and records call Read again for
 * their parts, so lines must be taken in exactly the order in which they were written.
 */
using System.Globalization;
using GeneratedCommon.Reflection;

namespace GeneratedCommon.Serialization;

/// <summary>Reads records and arrays of ints, doubles and texts. A record that the input cuts short keeps its other fields empty.</summary>
public sealed class SampleDeserializer : IDeserializer
{
    private readonly Queue<string> _lines = [];

    public SampleDeserializer(ArraySegment<byte> data)
    {
        using var reader = new StreamReader(new MemoryStream(data.Array ?? [], data.Offset, data.Count));
        while (reader.ReadLine() is { } line)
        {
            _lines.Enqueue(line);
        }
    }

    public bool IsAtEnd => _lines.Count == 0;

    public object? Deserialize(Type type) => IsAtEnd ? null : Read(type, depth: 1);

    public void Dispose() => _lines.Clear();

    private object Read(Type type, int depth)
    {
        // An int? is read like an int, since the format has no mark for null.
        type = Nullable.GetUnderlyingType(type) ?? type;
        // Only records add to the depth; arrays pass it on. A base or child record has its
        // discriminator on the line before its first key.
        return depth > ComplexTypeInfo.MaxDepth ? throw new FormatException("The records lie too deep in each other.")
            : type == typeof(int) ? ReadInt()
            : type == typeof(double) ? double.Parse(ReadLine(), CultureInfo.InvariantCulture)
            : type == typeof(string) ? ReadLine()
            : TypeRepository.Get(type) switch
            {
                ArrayTypeInfo array => ReadArray(array, depth),
                ComplexTypeInfo record => ReadRecord(record.IsBase || record.IsChild ? record.GetType(ReadInt()) : record, depth),
                _ => throw new NotSupportedException($"A line can't be read as {type}."),
            };
    }

    private Array ReadArray(ArrayTypeInfo info, int depth)
    {
        var count = ReadInt();
        // The cast makes a negative count huge, so -1 becomes 4294967295 and is refused too. The
        // check comes before the array is made, so a short input can't demand a giant one.
        var array = (uint)count <= _lines.Count ? info.GetArray(count)! : throw new FormatException($"{count} elements are announced, but fewer lines follow.");
        for (var i = 0; i < count; i++)
        {
            array.SetValue(Read(info.ElementType.Type, depth), i);
        }

        return array;
    }

    private object ReadRecord(ComplexTypeInfo info, int depth)
    {
        var record = info.GetInstance()!;
        // Fields may come in any order, as each is found by its key. The count stops the loop
        // before lines that belong to the next value. Running out of lines before a key ends the
        // record quietly, but after a key ReadLine throws.
        for (var left = info.SpanFields.Length; left > 0 && _lines.TryDequeue(out var key); left--)
        {
            var field = info.GetField(key) ?? throw new FormatException($"{info.Type.Name} has no field '{key}'.");
            info.GetAccessor(record)!.Set(field.Index, Read(field.RawType, depth + 1));
        }

        return record;
    }

    private int ReadInt() => int.Parse(ReadLine(), CultureInfo.InvariantCulture);

    private string ReadLine() => _lines.TryDequeue(out var line) ? line : throw new FormatException("The lines end in the middle of a value.");
}

/*
 * Reads fast records one after another from a byte segment. Deserialize checks the type and wraps
 * read errors, and Read creates the record and lets it fill itself from a new Parser. Between
 * calls, data holds only what is still unread.
 */
using GeneratedCommon.Perf.Serialization;

namespace GeneratedCommon.Serialization.PerfInterop;

/// <summary>Tells of damaged data always with a <see cref="FormatException"/>, which holds the reader's own error.</summary>
public sealed class Deserializer(ArraySegment<byte> data) : IDeserializer
{
    public bool IsAtEnd => data.Count == 0;

    public object? Deserialize(Type type)
    {
        // Checked outside the try, so a wrong type stays an InvalidCastException and isn't
        // reported as damaged data.
        if (!type.IsAssignableTo(typeof(ISerializable)))
        {
            throw new InvalidCastException($"{type} doesn't travel in the fast format. Mark it with [Fast].");
        }

        try
        {
            return IsAtEnd ? null : Read(type);
        }
        catch (Exception exception) when (exception is InvalidOperationException or InvalidCastException or ArgumentException)
        {
            throw new FormatException($"The data hold no {type.Name}: {exception.Message}", exception);
        }
    }

    public void Dispose()
    {
    }

    private ISerializable? Read(Type type)
    {
        var parser = new Parser(data.AsSpan());
        var record = parser.Read(out int discriminator) ? SerializeExetnsions.Create(type, discriminator) : null;
        record?.Deserialize(ref parser, Indexes.Empty);
        // Keeps the unread tail: with 4 of 10 bytes remaining, the last 4. A read that throws
        // leaves data as it was.
        data = data[^parser.Remaining..];
        return record;
    }
}

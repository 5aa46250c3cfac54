/*
 * Turns values into compact binary data that only a reader who knows the types can follow.
 * Serialize sorts a value by its runtime type, while Write starts from a field's declared type;
 * both lead to SerializeRecord for records. That method hands this object to the record's own
 * Pack, which writes the fields into the same buffer. The order of the calls is therefore the
 * format, and MessagePackDeserializer has to mirror each change made here.
 */
using System.Collections;
using GeneratedCommon.Reflection;

namespace GeneratedCommon.Serialization.Binary;

/// <summary>
/// Writes records as a mask of the fields that hold something, followed by those fields in order. A family's kind
/// begins with its number, an array with its count.
/// </summary>
public sealed class MessagePackSerializer : ISerializer
{
    private readonly WriteBuffer _buffer = new(512);
    /// <summary>
    /// The number of records that are open at the moment; it falls again when a record is finished,
    /// so long lists don't raise it.
    /// </summary>
    private int _depth;

    public ArraySegment<byte> Full => _buffer.Full;

    public void Serialize(object? value)
    {
        switch (value)
        {
            case null:
                _buffer.PackNull();
                break;
            case string text:
                _buffer.Pack(text);
                break;
            // An alias leaves no trace in the data: its inner value is written, and the reader
            // wraps it again because it knows the declared type.
            case ITypeAlias alias:
                Serialize(alias.Value);
                break;
            default:
                // Plain numbers are finished here; a null result sends the value on to the type
                // registry, for arrays and records.
                if (value.ToNumber() is { IsNull: false } plain)
                {
                    SerializeNumber(plain);
                }
                else
                {
                    SerializeDescribed(value, TypeRepository.Get(value.GetType()));
                }

                break;
        }
    }

    /// <summary>Writes what a record's field of this type holds.</summary>
    public void Write<T>(T value) => SerializeDeclared(value, Described<T>.Info);

    public void Pack(long value) => _buffer.Pack(value);

    public void Pack(ulong value) => _buffer.Pack(value);

    public void Pack(bool value) => _buffer.Pack(value);

    public void Pack(float value) => _buffer.Pack(value);

    public void Pack(double value) => _buffer.Pack(value);

    public void Pack(string value) => _buffer.Pack(value);

    public void Pack(DateTimeOffset value) => PackDateTime(value);

    /// <summary>
    /// Written in ticks, unlike dates, which are written in milliseconds.
    /// </summary>
    public void Pack(TimeSpan value) => _buffer.Pack(value.Ticks);

    public void SerializeNumber(Number number)
    {
        switch (number.Type)
        {
            case NumberType._null:
                _buffer.PackNull();
                break;
            case NumberType._bool:
                _buffer.Pack(number.Bool);
                break;
            case NumberType._ulong:
                _buffer.Pack(number.Ulong);
                break;
            case NumberType._float:
                _buffer.Pack(number.Float);
                break;
            case NumberType._double:
                _buffer.Pack(number.Double);
                break;
            case NumberType._DateTime:
                PackDateTime((DateTime)number);
                break;
            case NumberType._DateTimeOffset:
                PackDateTime((DateTimeOffset)number);
                break;
            // The number types without a case of their own are written through their long value.
            default:
                _buffer.Pack(number.Long);
                break;
        }
    }

    /// <summary>Writes the milliseconds since the calendar's beginning; 0 for anything earlier.</summary>
    public void PackDateTime(DateTimeOffset date) => PackMilliseconds(date - SerializerTime.Base);

    /// <summary>Writes the clock reading, whatever the date's kind.</summary>
    public void PackDateTime(DateTime date) => PackMilliseconds(date - SerializerTime.LocalBase);

    public void Dispose() => _buffer.Dispose();

    /// <summary>
    /// Parts of a millisecond are cut off, so 15,000 ticks become 1, and a negative span becomes 0.
    /// </summary>
    private void PackMilliseconds(TimeSpan sinceBase) => _buffer.Pack(Math.Max(0, sinceBase.Ticks / TimeSpan.TicksPerMillisecond));

    private void SerializeDescribed(object value, RecordTypeInfo info)
    {
        switch (info)
        {
            // Writes nothing at all, not even a null; the reader takes nothing for such a type
            // either.
            case EmptyTypeInfo:
                break;
            case ArrayTypeInfo array:
                SerializeList((IList)value, array.ElementType);
                break;
            case ComplexTypeInfo record:
                SerializeRecord(value, record);
                break;
            default:
                throw new InvalidCastException($"{info.Type} isn't a type that the binary format can store.");
        }
    }

    private void SerializeList(IList values, RecordTypeInfo elementType)
    {
        // The count is a plain number and not a MessagePack array marker, unlike in
        // MessagePackPacker's overload for lists. The numbers 1, 2 and 300 become 03 01 02 cd 01
        // 2c.
        _buffer.Pack((long)values.Count);
        // The element type has to be compared as well, because the runtime lets a uint[] pass as
        // int[], and its numbers above int.MaxValue would then be written as negative ones.
        if (elementType.Type == typeof(int) && values is int[] numbers)
        {
            foreach (var number in numbers)
            {
                _buffer.Pack((long)number);
            }

            return;
        }

        foreach (var value in values)
        {
            SerializeDeclared(value, elementType);
        }
    }

    /// <summary>Spares records of exactly their declared type the look into the registry.</summary>
    private void SerializeDeclared(object? value, RecordTypeInfo declared)
    {
        // Null and kinds that differ from the declared type fail this test. Serialize then writes
        // the null marker, or looks up the value's own type, from which a kind's number comes.
        if (declared is ComplexTypeInfo record && value?.GetType() == record.Type)
        {
            SerializeRecord(value, record);
        }
        else
        {
            Serialize(value);
        }
    }

    private void SerializeRecord(object value, ComplexTypeInfo info)
    {
        if (value is not IPackable record)
        {
            throw new InvalidCastException($"{info.Type} can't be stored in the binary format, because it isn't a generated record.");
        }

        // Counted before Pack runs, because records inside this one come back to this method.
        info.CheckDepth(++_depth);
        // The number has to precede the mask, as ReadRecord expects it. Kind 2 with its first and
        // third fields set begins with 02 05, and then those two fields follow.
        if (info.Discriminator is { } discriminator)
        {
            _buffer.Pack((long)discriminator);
        }

        _buffer.Pack(record.GetPresence());
        record.Pack(this);
        _depth--;
    }
}

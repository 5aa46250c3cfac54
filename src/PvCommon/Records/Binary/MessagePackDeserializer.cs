/*
 * Turns binary data back into values, led by the expected type and not by markers in the data.
 * Deserialize and Read look up the type's description and go through ReadKept to Read, which picks
 * the reader for it; arrays and records come back to Read for what they contain. A record's own
 * Unpack receives this object and takes its fields from it. All methods advance the same buffer,
 * so values must be read in exactly the order in which they were written.
 */
using GeneratedCommon.Reflection;

namespace GeneratedCommon.Serialization.Binary;

/// <summary>
/// Reads what <see cref="MessagePackSerializer"/> writes. Files can be damaged, so nothing that they announce is
/// believed before the input proves long enough for it.
/// </summary>
public sealed class MessagePackDeserializer(ArraySegment<byte> data) : IDeserializer
{
    /// <summary>Stands for a record whose kind isn't kept, which isn't the same as no record.</summary>
    private static readonly object Dropped = new();

    private ReadBuffer _data = new(data);
    /// <summary>
    /// The number of records that are open at the moment, not of all that were read: siblings don't
    /// add up.
    /// </summary>
    private int _depth;

    public bool IsAtEnd => _data.IsEmpty;

    /// <summary>Reads one value; null at the end of the input.</summary>
    public object? Deserialize(Type type) => IsAtEnd ? null : ReadKept(TypeRepository.Get(type));

    /// <summary>Reads the value of a number field of this type; the null number at the end of the input.</summary>
    public Number DeserializeNumber(Type type) => IsAtEnd ? default : ReadNumber(type.GetNumberType());

    /// <summary>Reads what a record's field of this type holds.</summary>
    public T Read<T>() => ReadKept(Described<T>.Info) switch
    {
        null when default(T) is not null => throw new InvalidCastException($"The data hold nothing where there must be a {typeof(T)}."),
        var value => (T)value!,
    };

    public string? UnpackString() => _data.UnpackString();

    public Number UnpackNumber() => _data.UnpackNumber();

    /// <summary>Reads a date and tells it by this device's clock.</summary>
    public Number UnpackDate() => _data.UnpackNumber() is { IsNull: false } number ? new(ReadDate(number).ToLocalTime()) : default;

    /// <summary>
    /// The number counts ticks, so 10,000,000 is one second.
    /// </summary>
    public Number UnpackDuration() => _data.UnpackNumber() is { IsNull: false } number ? new(new TimeSpan((long)number)) : default;

    public void Dispose()
    {
    }

    /// <summary>
    /// Outside arrays a dropped record becomes null. ReadItems calls Read directly, because it has
    /// to tell the two apart.
    /// </summary>
    private object? ReadKept(RecordTypeInfo info)
    {
        var value = Read(info);
        return value == Dropped ? null : value;
    }

    /// <summary>
    /// An optional type adds no bytes of its own and is read as its element. An empty type takes
    /// nothing from the input, just as the serializer writes nothing for it.
    /// </summary>
    private object? Read(RecordTypeInfo info) => info switch
    {
        ComplexTypeInfo record => ReadRecord(record),
        ArrayTypeInfo array => ReadArray(array),
        SimpleTypeInfo<string> => _data.UnpackString(),
        NullableTypeInfo optional => Read(optional.ElementType),
        AliasTypeInfo alias => alias.Wrap(Read(alias.OriginalType)),
        EnumTypeInfo => _data.UnpackNumber() is { IsNull: false } number ? Enum.ToObject(info.Type, (int)number) : null,
        EmptyTypeInfo => null,
        _ => ReadNumber(info.Type).ToValue(info.Type),
    };

    /// <summary>
    /// For a DateTime the shift to local time cancels out, because subtracting two DateTimeOffsets
    /// compares instants. What remains is the time since the base, which is added to LocalBase to
    /// give the clock reading that was written.
    /// </summary>
    private Number ReadNumber(Type type) =>
        type == typeof(DateTimeOffset) ? UnpackDate()
        : type == typeof(DateTime) && UnpackDate() is { IsNull: false } date ? new(SerializerTime.LocalBase + ((DateTimeOffset)date - SerializerTime.Base))
        : type == typeof(TimeSpan) ? UnpackDuration()
        : UnpackNumber();

    private DateTimeOffset ReadDate(Number number)
    {
        var milliseconds = (long)number;
        // The range is checked before the multiplication by 10,000, so a damaged number ends in
        // the FormatException and not in an overflow. 86,400,000 is one day after the base.
        return milliseconds >= 0 && milliseconds < (DateTimeOffset.MaxValue - SerializerTime.Base).TotalMilliseconds
            ? SerializerTime.Base.AddTicks(milliseconds * TimeSpan.TicksPerMillisecond)
            : throw new FormatException($"The date before byte {_data.Offset} lies {milliseconds} ms after 1900, which is outside the calendar.");
    }

    private Array? ReadArray(ArrayTypeInfo info)
    {
        // The count is checked before GetArray allocates; otherwise a few damaged bytes could ask
        // for a huge array.
        var count = _data.CheckCount((int)_data.UnpackNumber());
        var array = info.GetArray(count);
        switch (array)
        {
            // Filled in place, which spares boxing each number. The runtime also matches arrays of
            // int-based enumerations here.
            case int[] numbers:
                foreach (ref var number in numbers.AsSpan())
                {
                    number = (int)_data.UnpackNumber();
                }

                return array;
            // Array covariance brings all arrays of reference types here; arrays of other value
            // types, such as float[], go to the default branch.
            case object?[] items:
                return ReadItems(items, info.ElementType);
            default:
                for (var i = 0; i < count; i++)
                {
                    info.SetItem(array!, i, Read(info.ElementType));
                }

                return array;
        }
    }

    /// <summary>Fills an array of references; items of dropped kinds leave no gap.</summary>
    private object?[] ReadItems(object?[] items, RecordTypeInfo elementType)
    {
        // Where the second of three items is dropped, the third moves to index 1 and kept ends at
        // 2. Null items count as kept.
        var kept = 0;
        for (var i = 0; i < items.Length; i++)
        {
            var item = Read(elementType);
            if (item != Dropped)
            {
                items[kept++] = item;
            }
        }

        if (kept < items.Length)
        {
            // Made by the element type and not as object[], so that the result can still be cast
            // to the declared array type.
            var rest = (object?[])elementType.GetArray(kept)!;
            Array.Copy(items, rest, kept);
            return rest;
        }

        return items;
    }

    private object? ReadRecord(ComplexTypeInfo info)
    {
        var start = _data.Offset;
        var mask = _data.UnpackNumber();
        if (mask.IsNull)
        {
            return null;
        }

        // The first number means different things. For a family's base it chooses the kind, and
        // the mask follows. A field declared as one kind has the same number in front, which is
        // read over here. For any other record it is already the mask.
        if (info.IsBase)
        {
            info = info.GetType((int)mask);
            mask = _data.UnpackNumber();
        }
        else if (info.IsChild)
        {
            mask = _data.UnpackNumber();
        }

        // Checked before Unpack recurses, so damaged data can't exhaust the stack.
        if (++_depth > ComplexTypeInfo.MaxDepth)
        {
            throw new FormatException($"The records at byte {start} are nested more than {ComplexTypeInfo.MaxDepth} levels deep.");
        }

        var presence = (ulong)mask;
        var count = info.SpanFields.Length;
        // With 3 known fields, the mask 1011 shifted by 3 leaves 1, a fourth field, and is
        // refused; 101 leaves 0. A count of 64 must skip the test, because C# shifts a ulong by
        // the count modulo 64 and would leave the whole mask standing.
        if (count < 64 && presence >> count != 0)
        {
            throw new NewerDataException($"The data hold more fields of {info.Type.Name} than the {count} that this version knows. Use a newer version.");
        }

        var instance = info.GetInstance();
        ((IPackable)instance!).Unpack(this, presence);
        _depth--;
        // A dropped record is unpacked all the same, because only that moves the buffer to the
        // value behind it.
        return info.IsDropped ? Dropped : instance;
    }
}

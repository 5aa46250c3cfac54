namespace GeneratedCommon.Reflection;

/// <summary>Describes one stored field of a record.</summary>
/// <param name="rawType">The declared type.</param>
/// <param name="key">The field's name in text formats.</param>
/// <param name="index">The position that the record's accessors take.</param>
/// <param name="isNumber">Whether the field travels as a number.</param>
/// <param name="isArrayRequired">Whether text formats that leave out empty arrays keep this one.</param>
/// <param name="refersTo">The record type whose key the field holds.</param>
public sealed class RecordFieldInfo(Type rawType, string key, int index, bool isNumber, bool isArrayRequired = false, Type? refersTo = null)
{
    private RecordTypeInfo? _type;
    private Type? _numberType;

    public Type RawType { get; } = rawType;

    public string Key { get; } = key;

    public int Index { get; } = index;

    public bool IsNumber { get; } = isNumber;

    public bool IsArrayRequired { get; } = isArrayRequired;

    public Type? RefersTo { get; } = refersTo;

    /// <summary>Whether the field can hold nothing.</summary>
    public bool CanBeEmpty { get; } = !rawType.IsValueType || rawType.IsNullable();

    /// <summary>The plain type as which a number field is stored: without its optional form, its alias or its enumeration.</summary>
    public Type NumberType => _numberType ??= RawType.GetNumberType();

    /// <summary>The description of the declared type, looked up on first use because records refer to each other in rings.</summary>
    public RecordTypeInfo Type => _type ??= TypeRepository.Get(RawType);

    /// <summary>Stores a value that was read; damaged data can hold nothing where there must be something.</summary>
    internal void Store(IRecordAccessor record, object? value)
    {
        if (value is null && !CanBeEmpty)
        {
            throw new InvalidCastException($"The field {Key} can't be empty.");
        }

        record.Set(Index, value);
    }
}

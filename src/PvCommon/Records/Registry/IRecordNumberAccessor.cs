using GeneratedCommon.Serialization;

namespace GeneratedCommon.Reflection;

/// <summary>Reads and writes a record's number-like fields without boxing them.</summary>
public interface IRecordNumberAccessor
{
    /// <summary>The field's value; the null number when it is empty or there is no such number field.</summary>
    Number GetNumber(int index);

    /// <summary>Converts the number to the field's type; a position without a number field is ignored.</summary>
    void SetNumber(int index, Number value);
}

namespace GeneratedCommon.Reflection;

/// <summary>Reads and writes a record's fields by their position.</summary>
public interface IRecordAccessor
{
    /// <summary>The field's value; null when it is empty or there is no such field.</summary>
    object? Get(int index);

    /// <summary>Stores a value of exactly the field's type; a position that the record doesn't have is ignored.</summary>
    void Set(int index, object? value);
}

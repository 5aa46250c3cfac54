namespace GeneratedCommon.Serialization;

/// <summary>What kind of value a <see cref="Number"/> holds; the names appear in error messages.</summary>
public enum NumberType : byte
{
    _null,
    _bool,
    _byte,
    _sbyte,
    _short,
    _ushort,
    _int,
    _uint,
    _long,
    _ulong,
    _float,
    _double,
    _DateTime,
    _DateTimeOffset,
    _TimeSpan,
}

namespace GeneratedCommon.Serialization.Experimental;

/// <summary>Where a reader stands; 0 before its first step.</summary>
public enum ReaderTokenType
{
    ObjectStart = 1,
    ObjectEnd,
    ArrayStart,
    ArrayEnd,
    Property,
    Value,
}

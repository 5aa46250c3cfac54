namespace GeneratedCommon.Serialization.Json;

/// <summary>What comes next in the input; the names are the texts of the reader's errors.</summary>
public enum JsonToken
{
    /// <summary>The end.</summary>
    NONE,
    CURLY_OPEN,
    CURLY_CLOSE,
    SQUARED_OPEN,
    SQUARED_CLOSE,
    COLON,
    COMMA,
    STRING,
    NUMBER,
    TRUE,
    FALSE,
    NULL,
}

/*
 * Tells JSON value kinds apart; the default, 0, is String, not Null.
 */
namespace GeneratedCommon.Serialization.Experimental;

public enum ReaderValueType
{
    String,
    Number,
    Object,
    Array,
    True,
    False,
    Null,
}

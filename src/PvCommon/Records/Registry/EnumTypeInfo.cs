/*
 * Marks a type as an enum and adds nothing to RecordTypeInfo.
 */
namespace GeneratedCommon.Reflection;

public sealed class EnumTypeInfo(Type type) : RecordTypeInfo(type);

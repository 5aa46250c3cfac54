namespace GeneratedCommon.Reflection;

public static class RecordTypeInfoExtensions
{
    public static bool IsAlias(this RecordTypeInfo? info) => info is AliasTypeInfo;

    public static bool IsArray(this RecordTypeInfo? info) => info is ArrayTypeInfo;

    public static bool IsEmptyType(this RecordTypeInfo? info) => info is EmptyTypeInfo;

    public static bool IsEnum(this RecordTypeInfo? info) => info is EnumTypeInfo;

    public static bool IsNullable(this RecordTypeInfo? info) => info is NullableTypeInfo;
}

namespace GeneratedCommon.Reflection;

public static class TypeExtensions
{
    /// <summary>The optional form of a value type where one is asked for.</summary>
    public static Type MakeNullable(this Type type, bool isNullable) => isNullable ? typeof(Nullable<>).MakeGenericType(type) : type;

    public static bool IsNullable(this Type type) => Nullable.GetUnderlyingType(type) is not null;

    public static bool IsAlias(this Type type) => type.IsAssignableTo(typeof(ITypeAlias));

    /// <summary>The type that an alias wraps.</summary>
    public static Type? GetAliasOrigin(this Type type) => type.GetAliasInterfaceType()?.GetGenericArguments()[0];

    /// <summary>The plain type behind an optional one, an enumeration or an alias.</summary>
    public static Type GetNumberType(this Type type) =>
        type.IsPrimitive ? type
        : type.IsEnum ? typeof(int)
        : (Nullable.GetUnderlyingType(type) ?? type.GetAliasOrigin())?.GetNumberType() ?? type;

    public static Type? GetAliasInterfaceType(this Type type) => type.GetInterfaces()
        .FirstOrDefault(candidate => candidate.IsGenericType && candidate.GetGenericTypeDefinition() == typeof(ITypeAlias<>));
}

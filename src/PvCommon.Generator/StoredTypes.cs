using Microsoft.CodeAnalysis;

namespace PvCommon.Generator;

/// <summary>Tells which types a record can store, and how each travels.</summary>
internal static class StoredTypes
{
    /// <summary>Whether a value travels as a number, as everything but text, records and arrays does.</summary>
    public static bool IsNumber(ITypeSymbol type)
    {
        type = type.WithoutNullable(out _);
        return IsPlainNumber(type) || IsEnum(type) || (AliasOrigin(type) is { } origin && IsNumber(origin));
    }

    public static bool IsSupported(ITypeSymbol type) =>
        IsNumber(type)
        || type.SpecialType == SpecialType.System_String
        || (type is IArrayTypeSymbol { Rank: 1, ElementType: not IArrayTypeSymbol } array && IsSupported(array.ElementType))
        || IsRecord(type.WithoutNullable(out _))
        || (AliasOrigin(type.WithoutNullable(out _)) is { } origin && IsSupported(origin));

    /// <summary>Whether a field of this type can hold records that want the repository.</summary>
    public static bool IsDependent(ITypeSymbol type) => type switch
    {
        IArrayTypeSymbol array => IsDependent(array.ElementType),
        INamedTypeSymbol named => named.WithBaseTypes().Any(candidate => candidate.Attribute("Record").Option<bool>("Dependent")),
        _ => false,
    };

    /// <summary>The type that an alias wraps, whether the alias is generated or written by hand.</summary>
    public static ITypeSymbol? AliasOrigin(ITypeSymbol type) =>
        type.Attribute("Alias")?.AttributeClass!.TypeArguments[0]
        ?? type.AllInterfaces.FirstOrDefault(candidate => candidate.Name == "ITypeAlias" && candidate.IsGenericType)?.TypeArguments[0];

    /// <summary>The expression that turns a property into a number.</summary>
    public static string ToNumber(ITypeSymbol type, string property)
    {
        var value = type.WithoutNullable(out var isNullable);
        var mark = isNullable ? "?" : "";
        return value.TypeKind == TypeKind.Enum ? $"(Number)(int{mark}){property}"
            : AliasOrigin(value) is { } origin ? ToNumber(origin, $"{property}{mark}.Value")
            : $"(Number){property}";
    }

    /// <summary>The casts that turn a number back into a property's type.</summary>
    public static string FromNumber(ITypeSymbol type, INamedTypeSymbol reader)
    {
        type = type.WithoutNullable(out var isNullable);
        var mark = isNullable ? "?" : "";
        var casts = "";
        for (var inner = type; inner is not null; inner = AliasOrigin(inner))
        {
            casts += $"({inner.DisplayIn(reader)}{mark}){(inner.TypeKind == TypeKind.Enum ? $"(int{mark})" : "")}";
        }

        return casts;
    }

    /// <summary>The call that writes a value which isn't null.</summary>
    public static string Pack(ITypeSymbol type, string value)
    {
        type = type.WithoutNullable(out _);
        if (!IsNumber(type))
        {
            return type.SpecialType == SpecialType.System_String ? $"Pack({value})" : $"Write({value})";
        }

        for (; AliasOrigin(type) is { } origin; type = origin)
        {
            value += ".Value";
        }

        return type.TypeKind == TypeKind.Enum ? $"Pack((int){value})" : $"Pack({value})";
    }

    /// <summary>The expression that reads a property's value from <c>unpacker</c>.</summary>
    public static string Unpack(ITypeSymbol type, INamedTypeSymbol reader)
    {
        if (!IsNumber(type))
        {
            return type.SpecialType != SpecialType.System_String ? $"unpacker.Read<{type.DisplayIn(reader)}>()"
                : type.NullableAnnotation == NullableAnnotation.Annotated ? "unpacker.UnpackString()"
                : "unpacker.UnpackString()!";
        }

        var plain = type.WithoutNullable(out _);
        while (AliasOrigin(plain) is { } origin)
        {
            plain = origin;
        }

        return FromNumber(type, reader) + (IsDateTimeOffset(plain) ? "unpacker.UnpackDate()" : IsTimeSpan(plain) ? "unpacker.UnpackDuration()" : "unpacker.UnpackNumber()");
    }

    /// <summary>The expression that turns a property into a key; null where the type can't identify anything.</summary>
    public static string? ToIdentity(ITypeSymbol type, string property)
    {
        var value = type.WithoutNullable(out var isNullable);
        var mark = isNullable ? "?" : "";
        return value.TypeKind == TypeKind.Enum ? $"((long{mark}){property}).ToIdentity()"
            : AliasOrigin(value) is { } origin ? ToIdentity(origin, $"{property}{mark}.Value")
            : value.SpecialType is (>= SpecialType.System_SByte and <= SpecialType.System_UInt64) or SpecialType.System_String || IsDateTimeOffset(value)
                ? $"{property}.ToIdentity()"
                : null;
    }

    /// <summary>Enumerations travel as an int, which would cut wider ones off.</summary>
    private static bool IsEnum(ITypeSymbol type) => type is INamedTypeSymbol
    {
        TypeKind: TypeKind.Enum,
        EnumUnderlyingType.SpecialType: not (SpecialType.System_Int64 or SpecialType.System_UInt64),
    };

    private static bool IsRecord(ITypeSymbol type) =>
        type.Attribute("Record") is not null || type.AllInterfaces.Any(candidate => candidate.Name == "IRecordAccessor");

    private static bool IsPlainNumber(ITypeSymbol type) =>
        type.SpecialType is SpecialType.System_Boolean or (>= SpecialType.System_SByte and <= SpecialType.System_UInt64)
            or SpecialType.System_Single or SpecialType.System_Double
        || IsDateTimeOffset(type)
        || IsTimeSpan(type);

    private static bool IsDateTimeOffset(ITypeSymbol type) => type.ToDisplayString() == "System.DateTimeOffset";

    private static bool IsTimeSpan(ITypeSymbol type) => type.ToDisplayString() == "System.TimeSpan";
}

namespace PvCommon.Generator;

/// <summary>Writes the members that every alias has; arithmetic and the like stand beside it by hand.</summary>
internal static class AliasWriter
{
    public static string Write(AliasModel alias)
    {
        var (type, value) = (alias.Type, alias.ValueType);
        var key = alias.Identity is null ? "" : ", IIdentifiable";
        return Source.File(alias.Namespace, $"{(alias.IsFast ? "" : "readonly ")}partial struct {type} : ITypeAlias<{value}>, global::System.IEquatable<{type}>{key}",
        [
            $"public {alias.Name}({value} value) => _value = value;",
            $"{(alias.IsFast ? "internal" : "private readonly")} {value} _value;",
            $"public readonly {value} Value => _value;",
            "object? ITypeAlias.Value => Value;",
            alias.Identity is null ? null : $"Identity IIdentifiable.Id => {alias.Identity};",
            $"public static explicit operator {type}({value} value) => new(value);",
            $"public static explicit operator {value}({type} alias) => alias.Value;",
            $"public static bool operator ==({type} left, {type} right) => left.Value == right.Value;",
            $"public static bool operator !=({type} left, {type} right) => left.Value != right.Value;",
            $"public bool Equals({type} other) => global::System.Collections.Generic.EqualityComparer<{value}>.Default.Equals(Value, other.Value);",
            $"public override bool Equals(object? obj) => obj is {type} other && Equals(other);",
            $"public override int GetHashCode() => global::System.Collections.Generic.EqualityComparer<{value}>.Default.GetHashCode(Value!);",
        ]);
    }
}

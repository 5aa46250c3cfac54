namespace GeneratedCommon;

/// <summary>Marks a partial struct that gives a <typeparamref name="T"/> a meaning of its own.</summary>
[AttributeUsage(AttributeTargets.Struct, Inherited = false)]
public sealed class AliasAttribute<T> : Attribute
{
    /// <summary>Whether the value identifies something in a table.</summary>
    public bool Key { get; set; }

    /// <summary>Whether the second binary format knows the type too.</summary>
    public bool Fast { get; set; }
}

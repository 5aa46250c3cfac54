namespace GeneratedCommon;

/// <summary>Marks a partial struct that gives a <typeparamref name="T"/> a meaning of its own and is stored as one.</summary>
[AttributeUsage(AttributeTargets.Struct, Inherited = false)]
public sealed class AliasAttribute<T> : Attribute
{
    /// <summary>Whether the value identifies something in a table.</summary>
    public bool Key { get; set; }
}

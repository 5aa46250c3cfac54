namespace GeneratedCommon;

/// <summary>Marks a partial type whose fields are stored by position; its registration and field access are generated.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct, Inherited = false)]
public sealed class RecordAttribute : Attribute
{
    /// <summary>The property that identifies the record in a table.</summary>
    public string? Key { get; set; }

    /// <summary>Whether the record, or one that it owns, looks things up in the assembly's <see cref="RecordRepositoryAttribute"/>.</summary>
    /// <remarks>A family's base decides for all its kinds.</remarks>
    public bool Dependent { get; set; }

    /// <summary>The property that the record exists to carry.</summary>
    public string? Wraps { get; set; }

    /// <summary>Whether a constructor over all fields is generated.</summary>
    public bool Constructor { get; set; } = true;
}

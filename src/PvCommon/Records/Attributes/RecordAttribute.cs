namespace GeneratedCommon;

/// <summary>Marks a partial type whose fields are stored by position; its registration and field access are generated.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct, Inherited = false)]
public sealed class RecordAttribute : Attribute
{
    /// <summary>The property that identifies the record in a table.</summary>
    public string? Key { get; set; }

    /// <summary>Whether the record looks things up in the master repository that its owner hands down.</summary>
    public bool Dependent { get; set; }

    /// <summary>The type of the single value that the record wraps.</summary>
    public Type? Wraps { get; set; }

    /// <summary>Whether a constructor over all fields is generated.</summary>
    public bool Constructor { get; set; } = true;

    /// <summary>Whether the second binary format knows the type too.</summary>
    public bool Fast { get; set; }
}

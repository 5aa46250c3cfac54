namespace PvCommon.Generator;

/// <summary>A record type, as the generated code needs it; fields of a family's base stand apart from the type's own.</summary>
internal sealed record RecordModel(string? Namespace, string Name, string TypeParameters, string FileName)
{
    /// <summary>How the type is declared: as a class, a struct or one of the language's own records.</summary>
    public string Keyword { get; init; } = "class";

    public bool IsStruct { get; init; }

    public EquatableArray<FieldModel> BaseFields { get; init; }

    public EquatableArray<FieldModel> Fields { get; init; }

    /// <summary>The kinds of the family whose base this is.</summary>
    public EquatableArray<KindModel> Kinds { get; init; }

    /// <summary>The number in the family of which this is a kind.</summary>
    public int? Discriminator { get; init; }

    /// <summary>The same number as the family's own code writes it: by its name, where an enumeration has one.</summary>
    public string? DiscriminatorText { get; init; }

    public string DiscriminatorType { get; init; } = "int";

    public bool IsDropped { get; init; }

    /// <summary>The expression that makes the record's key.</summary>
    public string? Identity { get; init; }

    public string? WrappedType { get; init; }

    public string? WrappedProperty { get; init; }

    /// <summary>The repository type of a dependent record.</summary>
    public string? Repository { get; init; }

    public string? RepositoryName { get; init; }

    public bool HasFullConstructor { get; init; }

    public bool BaseHasFullConstructor { get; init; }

    /// <summary>Whether the author wrote the constructor without parameters, whose values a file must not inherit.</summary>
    public bool HasOwnEmptyConstructor { get; init; }

    public bool IsFamily => Kinds.Count > 0;

    public string Type => Name + TypeParameters;
}

/// <summary>One kind in a family's list.</summary>
internal sealed record KindModel(string Type, int Discriminator, string DiscriminatorText);

namespace PvCommon.Generator;

/// <summary>The types that one mark makes fast: one, or a family's base with its kinds.</summary>
internal sealed record FastDeclaration(EquatableArray<FastModel> Types);

/// <summary>A type of the fast format, as the generated code needs it.</summary>
internal sealed record FastModel(string? Namespace, string Name, string TypeParameters, string FileName, FastForm Form)
{
    public string Keyword { get; init; } = "class";

    public bool IsValueType { get; init; }

    /// <summary>The "where" clauses of its type parameters.</summary>
    public string Constraints { get; init; } = "";

    /// <summary>What an alias wraps, what an enumeration is stored as, or what a family numbers its kinds by.</summary>
    public string? Inner { get; init; }

    public EquatableArray<FastField> Fields { get; init; }

    /// <summary>The type as code anywhere can name it.</summary>
    public string Type => $"global::{(Namespace is null ? "" : Namespace + ".")}{Name}{TypeParameters}";

    public string Hook => Form == FastForm.Enumeration ? $"{Type}Extensions.Shapes" : $"{Type}.Shapes";
}

internal enum FastForm
{
    Record,
    Family,
    Kind,
    Alias,
    Enumeration,
    ByHand,
}

/// <summary>A field. One without a hook goes straight to the formatter; the others go through the operation with this ending.</summary>
internal sealed record FastField(string Name, string Operation, string Element, string? Hook);

namespace PvCommon.Generator;

/// <summary>A struct that wraps one value, as the generated code needs it; <c>Identity</c> is the expression that makes its key, if it is one.</summary>
internal sealed record AliasModel(string? Namespace, string Name, string TypeParameters, string FileName, string ValueType, string? Identity)
{
    /// <summary>A fast alias reads into itself, so it keeps its value in a field.</summary>
    public bool IsFast { get; init; }

    public string Type => Name + TypeParameters;
}

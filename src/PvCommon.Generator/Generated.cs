namespace PvCommon.Generator;

/// <summary>What one declaration leads to: a model to write out, or what is wrong with it.</summary>
internal sealed record Generated<T>(T? Model, EquatableArray<DiagnosticInfo> Diagnostics)
    where T : class;

namespace PvCommon.Generator;

/// <summary>A property that announces its changes, as the generated code needs it.</summary>
internal sealed record BindablePropertyModel(BindableTypeModel Owner, string Name, string Declaration, string Getter, string Setter);

/// <summary>The view model to which it belongs.</summary>
internal sealed record BindableTypeModel(string? Namespace, string Declaration, string FileName);

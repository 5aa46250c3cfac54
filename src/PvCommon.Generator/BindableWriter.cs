namespace PvCommon.Generator;

/// <summary>Writes the other half of a view model's properties.</summary>
internal static class BindableWriter
{
    public static string Write(BindableTypeModel owner, IEnumerable<BindablePropertyModel> properties) =>
        Source.File(owner.Namespace, owner.Declaration, properties.Select(property => $$"""
            /// <summary>Announces a change of <see cref="{{property.Name}}"/>.</summary>
            public static readonly global::System.ComponentModel.PropertyChangedEventArgs {{property.Name}}Property = new(nameof({{property.Name}}));

            {{property.Declaration}} { {{property.Getter}}; {{property.Setter}} => SetProperty(ref field, value, {{property.Name}}Property); }
            """));
}

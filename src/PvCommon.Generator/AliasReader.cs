using Microsoft.CodeAnalysis;

namespace PvCommon.Generator;

/// <summary>Reads the declaration of one alias.</summary>
internal static class AliasReader
{
    public static Generated<AliasModel> Read(GeneratorAttributeSyntaxContext declaration)
    {
        var type = (INamedTypeSymbol)declaration.TargetSymbol;
        if (!type.IsPartial())
        {
            return Failed(DiagnosticInfo.Create(Diagnostics.NotPartial, type, type.Name));
        }

        if (type.ContainingType is not null)
        {
            return Failed(DiagnosticInfo.Create(Diagnostics.Nested, type, type.Name));
        }

        var attribute = type.Attribute("Alias")!;
        var value = attribute.AttributeClass!.TypeArguments[0];
        var identity = StoredTypes.ToIdentity(value, "Value");
        return attribute.Option<bool>("Key") && identity is null
            ? Failed(DiagnosticInfo.Create(Diagnostics.UnsupportedKey, type, value.ToDisplayString(), type.Name))
            : new(
                new(type.Namespace(), type.Name, type.TypeParameterList(), type.FileName(), value.DisplayIn(type), attribute.Option<bool>("Key") ? identity : null)
                {
                    IsFast = type.Attribute("Fast") is not null,
                },
                default);
    }

    private static Generated<AliasModel> Failed(DiagnosticInfo diagnostic) => new(null, new([diagnostic]));
}

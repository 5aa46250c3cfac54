using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace PvCommon.Generator;

/// <summary>Reads the declaration of one property that announces its changes.</summary>
internal static class BindableReader
{
    public static BindablePropertyModel Read(GeneratorAttributeSyntaxContext declaration)
    {
        var property = (IPropertySymbol)declaration.TargetSymbol;
        var syntax = (PropertyDeclarationSyntax)declaration.TargetNode;
        var owner = property.ContainingType;
        return new(
            new(owner.Namespace(), $"partial {(owner.IsRecord ? "record" : "class")} {owner.Name}{owner.TypeParameterList()}", owner.FileName()),
            property.Name,
            $"{syntax.Modifiers} {property.Type.DisplayIn(owner)} {property.Name}",
            Accessor(syntax, SyntaxKind.GetAccessorDeclaration),
            Accessor(syntax, SyntaxKind.SetAccessorDeclaration));
    }

    /// <summary>The accessor with its own accessibility, which both halves of the property must have.</summary>
    private static string Accessor(PropertyDeclarationSyntax property, SyntaxKind kind)
    {
        var accessor = property.AccessorList?.Accessors.FirstOrDefault(candidate => candidate.IsKind(kind));
        return accessor is null ? "" : $"{accessor.Modifiers} {accessor.Keyword.Text}".TrimStart();
    }
}

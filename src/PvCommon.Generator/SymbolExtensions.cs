using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace PvCommon.Generator;

internal static class SymbolExtensions
{
    private static readonly SymbolDisplayFormat TypeFormat = SymbolDisplayFormat.FullyQualifiedFormat
        .AddMiscellaneousOptions(SymbolDisplayMiscellaneousOptions.IncludeNullableReferenceTypeModifier);

    public static AttributeData? Attribute(this ISymbol symbol, string name) =>
        symbol.GetAttributes().FirstOrDefault(attribute => attribute.AttributeClass is { } type
            && type.Name == name + "Attribute" && type.ContainingNamespace.ToDisplayString() == "GeneratedCommon");

    public static T? Option<T>(this AttributeData? attribute, string name, T? otherwise = default) =>
        attribute?.NamedArguments.FirstOrDefault(argument => argument.Key == name).Value.Value is T value ? value : otherwise;

    /// <summary>The namespace, or null for types outside any.</summary>
    public static string? Namespace(this INamedTypeSymbol type) =>
        type.ContainingNamespace.IsGlobalNamespace ? null : type.ContainingNamespace.ToDisplayString();

    public static string TypeParameterList(this INamedTypeSymbol type) =>
        type.IsGenericType ? $"<{string.Join(", ", type.TypeParameters.Select(parameter => parameter.Name))}>" : "";

    public static string FileName(this INamedTypeSymbol type) => string.Join(".", new[] { type.Namespace(), type.MetadataName, "g.cs" }.OfType<string>());

    /// <summary>The type as code in the namespace of <paramref name="reader"/> names it without any doubt.</summary>
    public static string DisplayIn(this ITypeSymbol type, INamedTypeSymbol reader)
    {
        var name = type.ToDisplayString(TypeFormat);

        // A type beside the reader needs no qualification; one further down might meet a type named like its namespace.
        return reader.Namespace() is { } space ? Regex.Replace(name, $@"global::{Regex.Escape(space)}\.(?=\w+(?![\w.]))", "") : name;
    }

    /// <summary>How the type is declared.</summary>
    public static string Keyword(this INamedTypeSymbol type) => (type.IsRecord, type.IsValueType) switch
    {
        (false, false) => "class",
        (false, true) => "struct",
        (true, false) => "record",
        (true, true) => "record struct",
    };

    public static bool IsPartial(this INamedTypeSymbol type) => type.DeclaringSyntaxReferences
        .All(reference => reference.GetSyntax() is TypeDeclarationSyntax declaration && declaration.Modifiers.Any(SyntaxKind.PartialKeyword));

    public static IEnumerable<INamedTypeSymbol> WithBaseTypes(this INamedTypeSymbol type)
    {
        for (var current = type; current is not null; current = current.BaseType)
        {
            yield return current;
        }
    }

    /// <summary>The value type inside an optional one; otherwise the type itself.</summary>
    public static ITypeSymbol WithoutNullable(this ITypeSymbol type, out bool isNullable)
    {
        isNullable = type.OriginalDefinition.SpecialType == SpecialType.System_Nullable_T;
        return isNullable ? ((INamedTypeSymbol)type).TypeArguments[0] : type;
    }
}

using Microsoft.CodeAnalysis;

namespace PvCommon.Generator;

/// <summary>Reads a type that is marked as fast, and finds the fields that aren't.</summary>
internal static class FastReader
{
    public static Generated<FastDeclaration> Read(GeneratorAttributeSyntaxContext declaration)
    {
        var type = (INamedTypeSymbol)declaration.TargetSymbol;
        if (type.ContainingType is not null)
        {
            return new(null, new([DiagnosticInfo.Create(Diagnostics.Nested, type, type.Name)]));
        }

        var diagnostics = new List<DiagnosticInfo>();
        var kinds = type.Attribute("Family") is { } family ? RecordReader.KindTypes(family).OfType<INamedTypeSymbol>() : [];
        FastModel[] types = IsKind(type) && IsFast(type.BaseType!) ? [] : [.. kinds.Prepend(type).Select(each => Read(each, diagnostics))];
        return new(diagnostics.Count == 0 ? new(new(types)) : null, new(diagnostics));
    }

    private static FastModel Read(INamedTypeSymbol type, List<DiagnosticInfo> diagnostics)
    {
        var form = type.TypeKind == TypeKind.Enum ? FastForm.Enumeration
            : type.Attribute("Alias") is not null ? FastForm.Alias
            : type.Attribute("Record") is null ? FastForm.ByHand
            : type.Attribute("Family") is not null ? FastForm.Family
            : IsKind(type) ? FastForm.Kind
            : FastForm.Record;
        var inner = form switch
        {
            FastForm.Enumeration => type.EnumUnderlyingType,
            FastForm.Alias => StoredTypes.AliasOrigin(type),
            _ => type.Attribute("Family").Option<ITypeSymbol>("Discriminator"),
        };
        if (form == FastForm.Alias && FastPrimitivesWriter.HookOf(Display(inner!)) is null)
        {
            diagnostics.Add(DiagnosticInfo.Create(Diagnostics.NotFast, type, type.Name, Display(inner!)));
        }

        return new(type.Namespace(), type.Name, type.TypeParameterList(), type.FileName(), form)
        {
            Keyword = type.Keyword(),
            IsValueType = type.IsValueType,
            Constraints = string.Concat(type.TypeParameters.Select(ReadConstraints)),
            Inner = inner is null ? "int" : Display(inner),
            Fields = new(RecordReader.StoredProperties(type).Select(property => ReadField(property, diagnostics)).ToArray()),
        };
    }

    private static FastField ReadField(IPropertySymbol property, List<DiagnosticInfo> diagnostics)
    {
        var array = property.Type as IArrayTypeSymbol;
        var element = (array?.ElementType ?? property.Type).WithoutNullable(out var isNullable);
        var name = Display(element);
        var primitive = FastPrimitivesWriter.HookOf(name);
        if (primitive is null && !IsFast(element))
        {
            diagnostics.Add(DiagnosticInfo.Create(Diagnostics.NotFast, property, property.Name, element.ToDisplayString()));
        }

        var hook = primitive is null ? name + (element.TypeKind == TypeKind.Enum ? "Extensions.Shapes" : ".Shapes") : array is null ? null : primitive;
        return new(property.Name, (isNullable ? "Nullable" : "") + (array is null ? "" : "Array"), name, hook);
    }

    private static bool IsKind(ITypeSymbol type) => type.Attribute("Kind") is not null;

    private static bool IsFast(ITypeSymbol type) => type.Attribute("Fast") is not null || (IsKind(type) && type.BaseType?.Attribute("Fast") is not null);

    private static string Display(ITypeSymbol type) => type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat);

    private static string ReadConstraints(ITypeParameterSymbol parameter)
    {
        string?[] kind = [parameter.HasValueTypeConstraint ? "struct" : parameter.HasReferenceTypeConstraint ? "class" : null];
        string[] all = [.. kind.OfType<string>(), .. parameter.ConstraintTypes.Select(Display), .. parameter.HasConstructorConstraint ? ["new()"] : Enumerable.Empty<string>()];
        return all.Length == 0 ? "" : $" where {parameter.Name} : {string.Join(", ", all)}";
    }
}

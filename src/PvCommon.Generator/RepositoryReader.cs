using Microsoft.CodeAnalysis;

namespace PvCommon.Generator;

/// <summary>Reads which tables a repository opens.</summary>
internal static class RepositoryReader
{
    public static Generated<RepositoryModel> Read(GeneratorAttributeSyntaxContext declaration)
    {
        var repository = (INamedTypeSymbol)declaration.TargetSymbol;
        if (!repository.IsPartial())
        {
            return new(null, new([DiagnosticInfo.Create(Diagnostics.NotPartial, repository, repository.Name)]));
        }

        var tables = new List<TableModel>();
        var diagnostics = new List<DiagnosticInfo>();
        foreach (var record in RecordTypes(repository))
        {
            if (KeyOf(record) is { } key)
            {
                var type = key.Type.WithNullableAnnotation(NullableAnnotation.NotAnnotated).DisplayIn(repository);
                tables.Add(new(NameOf(record), record.DisplayIn(repository), Names.ToParameter(key.Name), type + "?"));
            }
            else
            {
                diagnostics.Add(DiagnosticInfo.Create(Diagnostics.TableWithoutKey, repository, record.Name));
            }
        }

        return new(new(repository.Namespace(), repository.Name, repository.FileName(), new(tables)), new(diagnostics));
    }

    public static IEnumerable<INamedTypeSymbol> RecordTypes(ITypeSymbol? repository) =>
        repository?.Attribute("Tables")?.ConstructorArguments[0].Values.Select(type => type.Value).OfType<INamedTypeSymbol>() ?? [];

    /// <summary>A table is called as its record type, without the ending that all of these share.</summary>
    public static string NameOf(ITypeSymbol record) => record.Name.EndsWith("Master") ? record.Name.Substring(0, record.Name.Length - "Master".Length) : record.Name;

    private static IPropertySymbol? KeyOf(INamedTypeSymbol record) =>
        record.Attribute("Record").Option<string>("Key") is { } name ? record.GetMembers(name).OfType<IPropertySymbol>().FirstOrDefault() : null;
}

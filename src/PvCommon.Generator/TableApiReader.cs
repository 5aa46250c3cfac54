using Microsoft.CodeAnalysis;

namespace PvCommon.Generator;

/// <summary>Reads which tables an API class asks a server for.</summary>
internal static class TableApiReader
{
    public static Generated<TableApiModel> Read(GeneratorAttributeSyntaxContext declaration)
    {
        var api = (INamedTypeSymbol)declaration.TargetSymbol;
        if (!api.IsPartial())
        {
            return new(null, new([DiagnosticInfo.Create(Diagnostics.NotPartial, api, api.Name)]));
        }

        // A repository that doesn't exist is the compiler's to report.
        if (api.Attribute("TableApi")!.ConstructorArguments[0].Value is not ITypeSymbol repository)
        {
            return new(null, new([]));
        }

        var endpoints = RepositoryReader.RecordTypes(repository)
            .Select(record => new EndpointModel(record.Name, record.DisplayIn(api), StoredTypes.IsDependent(record)));
        return new(new(api.Namespace(), api.Name, api.FileName(), repository.DisplayIn(api), new(endpoints)), new([]));
    }
}

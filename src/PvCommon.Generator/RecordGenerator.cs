using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace PvCommon.Generator;

/// <summary>Writes what records, aliases and view models would otherwise repeat.</summary>
[Generator]
public sealed class RecordGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        Register(context, "GeneratedCommon.RecordAttribute", RecordReader.Read, model => [(model.FileName, RecordWriter.Write(model))]);
        Register(context, "GeneratedCommon.AliasAttribute`1", AliasReader.Read, model => [(model.FileName, AliasWriter.Write(model))]);
        Register(context, "GeneratedCommon.TablesAttribute", RepositoryReader.Read, model => [(model.FileName, RepositoryWriter.Write(model))]);
        Register(context, "GeneratedCommon.TableApiAttribute", TableApiReader.Read, TableApiWriter.Write);
        Register(context, "GeneratedCommon.FastAttribute", FastReader.Read, FastWriter.Write);
        Register(context, "GeneratedCommon.FastPrimitivesAttribute", _ => new Generated<string>("FastPrimitives.g.cs", default), file => [(file, FastPrimitivesWriter.Write())]);

        var properties = context.SyntaxProvider.ForAttributeWithMetadataName(
            "GeneratedCommon.Data.BindablePropertyAttribute", (_, _) => true, (declaration, _) => BindableReader.Read(declaration));
        var models = properties.Collect().SelectMany((all, _) => all
            .GroupBy(property => property.Owner)
            .Select(owner => (Owner: owner.Key, Properties: new EquatableArray<BindablePropertyModel>(owner))));
        context.RegisterSourceOutput(models, (output, model) =>
            output.AddSource($"Bindable.{model.Owner.FileName}", SourceText.From(BindableWriter.Write(model.Owner, model.Properties), Encoding.UTF8)));
    }

    private static void Register<T>(
        IncrementalGeneratorInitializationContext context,
        string attribute,
        Func<GeneratorAttributeSyntaxContext, Generated<T>> read,
        Func<T, IEnumerable<(string FileName, string Source)>> write)
        where T : class
    {
        var declarations = context.SyntaxProvider.ForAttributeWithMetadataName(attribute, (_, _) => true, (declaration, _) => read(declaration));
        context.RegisterSourceOutput(declarations, (output, declaration) =>
        {
            foreach (var diagnostic in declaration.Diagnostics)
            {
                output.ReportDiagnostic(diagnostic.ToDiagnostic());
            }

            foreach (var (fileName, source) in declaration.Model is { } model ? write(model) : [])
            {
                output.AddSource(fileName, SourceText.From(source, Encoding.UTF8));
            }
        });
    }
}

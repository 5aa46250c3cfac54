using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace PvCommon.Generator;

/// <summary>Writes the registration and field access of record types, and the members that all aliases share.</summary>
[Generator]
public sealed class RecordGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        Register(context, "GeneratedCommon.RecordAttribute", RecordReader.Read, model => (model.FileName, RecordWriter.Write(model)));
        Register(context, "GeneratedCommon.AliasAttribute`1", AliasReader.Read, model => (model.FileName, AliasWriter.Write(model)));
    }

    private static void Register<T>(
        IncrementalGeneratorInitializationContext context,
        string attribute,
        Func<GeneratorAttributeSyntaxContext, Generated<T>> read,
        Func<T, (string FileName, string Source)> write)
        where T : class
    {
        var declarations = context.SyntaxProvider.ForAttributeWithMetadataName(attribute, (_, _) => true, (declaration, _) => read(declaration));
        context.RegisterSourceOutput(declarations, (output, declaration) =>
        {
            foreach (var diagnostic in declaration.Diagnostics)
            {
                output.ReportDiagnostic(diagnostic.ToDiagnostic());
            }

            if (declaration.Model is { } model)
            {
                var (fileName, source) = write(model);
                output.AddSource(fileName, SourceText.From(source, Encoding.UTF8));
            }
        });
    }
}

using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace PvCommon.Generator;

/// <summary>Gives every text of the interface a property: <c>Common.Past.DaysFormat</c> in the tables is <c>TermDefinition.Common.Past_DaysFormat</c> in the code.</summary>
[Generator]
public sealed class TermGenerator : IIncrementalGenerator
{
    private const string TableName = "TermDefinition.";

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var tables = context.AdditionalTextsProvider
            .Where(file => Path.GetFileName(file.Path).StartsWith(TableName, StringComparison.Ordinal))
            .Select((file, ct) => (Name: Path.GetFileNameWithoutExtension(file.Path), Terms: TermReader.Read(file.GetText(ct)?.ToString() ?? "")));
        context.RegisterSourceOutput(tables, (output, table) =>
            output.AddSource($"{table.Name}.g.cs", SourceText.From(TermWriter.Write(table.Terms), Encoding.UTF8)));
    }
}

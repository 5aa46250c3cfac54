using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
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

        // The compiler only says that a property is missing, which is no help to whoever edits the tables.
        var names = tables.SelectMany((table, _) => table.Terms.Select(TermWriter.NameOf)).Collect();
        var uses = context.SyntaxProvider.CreateSyntaxProvider((node, _) => IsTerm(node), (use, _) => ToMissingTerm((MemberAccessExpressionSyntax)use.Node)).Collect();
        context.RegisterSourceOutput(uses.Combine(names), (output, found) =>
        {
            var known = new HashSet<string>(found.Right);
            foreach (var use in found.Left.Where(use => known.Count > 0 && !known.Contains(use.Name)))
            {
                output.ReportDiagnostic(use.Problem.ToDiagnostic());
            }
        });
    }

    private static bool IsTerm(SyntaxNode node) =>
        node is MemberAccessExpressionSyntax { Expression: MemberAccessExpressionSyntax { Expression: IdentifierNameSyntax { Identifier.ValueText: "TermDefinition" } } };

    private static (string Name, DiagnosticInfo Problem) ToMissingTerm(MemberAccessExpressionSyntax use)
    {
        var name = $"{((MemberAccessExpressionSyntax)use.Expression).Name}.{use.Name}";
        var lines = use.GetLocation().GetLineSpan();
        return (name, new(Diagnostics.MissingTerm, lines.Path, use.Span, lines.Span, new([name.Replace('_', '.')])));
    }
}

using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace PvCommon.Generator;

/// <summary>A diagnostic that holds on to no syntax tree, so that it can be compared from run to run.</summary>
internal sealed record DiagnosticInfo(DiagnosticDescriptor Descriptor, string? Path, TextSpan Span, LinePositionSpan Lines, EquatableArray<string> Arguments)
{
    public static DiagnosticInfo Create(DiagnosticDescriptor descriptor, ISymbol symbol, params string[] arguments)
    {
        var location = symbol.Locations.FirstOrDefault(candidate => candidate.IsInSource);
        return new(descriptor, location?.SourceTree?.FilePath, location?.SourceSpan ?? default, location?.GetLineSpan().Span ?? default, new(arguments));
    }

    public Diagnostic ToDiagnostic() =>
        Diagnostic.Create(Descriptor, Path is null ? Location.None : Location.Create(Path, Span, Lines), [.. Arguments]);
}

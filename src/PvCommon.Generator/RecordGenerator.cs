using Microsoft.CodeAnalysis;

namespace PvCommon.Generator;

/// <summary>Writes the registration and field access of record types.</summary>
[Generator]
public sealed class RecordGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
    }
}

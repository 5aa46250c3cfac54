using System.Diagnostics.CodeAnalysis;

namespace Quarn;

public static class ExistenceExtensions
{
    /// <summary>Whether the object is there and not destroyed. A plain null test only means null.</summary>
    public static bool Exists([NotNullWhen(true)] this EngineObject? target) => target is { IsDestroyed: false };
}

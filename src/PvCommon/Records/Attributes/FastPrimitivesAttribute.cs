namespace GeneratedCommon;

/// <summary>Marks the one class beside which the hooks and overloads of the language's own types are generated.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
internal sealed class FastPrimitivesAttribute : Attribute;

namespace GeneratedCommon.Reflection;

/// <summary>A value that gives another value a meaning of its own and is stored as that value.</summary>
public interface ITypeAlias
{
    object? Value { get; }
}

/// <inheritdoc/>
public interface ITypeAlias<out T> : ITypeAlias
{
    new T Value { get; }
}

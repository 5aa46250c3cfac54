namespace GeneratedCommon.Reflection;

/// <summary>Spares code that knows a type the look into the registry.</summary>
internal static class Described<T>
{
    private static RecordTypeInfo? _info;

    /// <summary>The type's description, looked up on first use because records refer to each other in rings.</summary>
    public static RecordTypeInfo Info => _info ??= TypeRepository.Get(typeof(T));
}

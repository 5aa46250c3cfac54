namespace GeneratedCommon;

/// <summary>Debug output, which is switched off: both calls write nothing.</summary>
public static class Debug
{
    public static void Write(object? value)
    {
    }

    public static void Write(string format, params object?[] values)
    {
    }
}

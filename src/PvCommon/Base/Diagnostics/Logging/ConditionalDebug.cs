namespace PvCommon;

/// <summary>Lines for whoever follows what the program does. All count as information, which the program shows to developers only.</summary>
public static class ConditionalDebug
{
    public static void Log(object? message) => Quarn.Log.Info($"{message}");

    /// <summary>A failure that the player is told of in another way, or that does no harm.</summary>
    public static void LogError(object? message) => Log(message);

    /// <inheritdoc cref="LogError"/>
    public static void LogException(Exception exception) => LogError(exception);
}

namespace InGame;

/// <summary>Writes formatted lines to the program's log.</summary>
public static class DLog
{
    public static void D(string format, params object?[] args) => Log.Info(string.Format(format, args));

    public static void E(string format, params object?[] args) => Log.Error(string.Format(format, args));

    public static void W(string format, params object?[] args) => Log.Warning(string.Format(format, args));
}

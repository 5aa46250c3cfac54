using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Quarn;

/// <summary>Keeps a failure in one callback from stopping the others; reports it once for each source and place in the code.</summary>
public static class Guard
{
    private static readonly ConditionalWeakTable<object, HashSet<string>> Reported = [];

    /// <summary>Tells of each failure that was reported, after it was logged.</summary>
    public static event Action<Exception>? Failed;

    internal static void Run(Action action, object source)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Report(exception, source);
        }
    }

    internal static void Report(Exception exception, object source, string? name = null)
    {
        if (Reported.GetOrCreateValue(source).Add(PlaceOf(exception)))
        {
            Log.Exception(exception, name ?? source.ToString());
            Failed?.Invoke(exception);
        }
    }

    /// <summary>The kind of failure and the method of ours that it happened in. Messages may change from frame to frame.</summary>
    private static string PlaceOf(Exception exception)
    {
        var place = new StackTrace(exception).GetFrames()
            .Select(static frame => frame.GetMethod())
            .FirstOrDefault(static method => method?.DeclaringType?.FullName?.StartsWith("System.", StringComparison.Ordinal) == false);
        return $"{exception.GetType()} {place?.DeclaringType} {place}";
    }
}

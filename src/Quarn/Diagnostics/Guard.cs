using System.Runtime.CompilerServices;

namespace Quarn;

/// <summary>Keeps a failure in one callback from stopping the others; reports it once for each source.</summary>
internal static class Guard
{
    private static readonly ConditionalWeakTable<object, HashSet<string>> Reported = [];

    public static void Run(Action action, object source)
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

    public static void Report(Exception exception, object source, [CallerMemberName] string where = "")
    {
        if (Reported.GetOrCreateValue(source).Add(where + exception.GetType().FullName + exception.Message))
        {
            Log.Exception(exception, source.ToString());
        }
    }
}

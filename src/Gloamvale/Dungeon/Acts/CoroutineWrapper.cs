using System.Collections;
using System.Runtime.ExceptionServices;

namespace InGame;

/// <summary>A routine that was started at once and runs beside others.</summary>
public sealed class CoroutineWrapper
{
    private Exception? _error;

    public CoroutineWrapper(IEnumerator routine, MainSystem sys) =>
        sys.Object.World.Routines.Start(routine, sys, ended => (_error, IsFinished) = (ended.Error, true));

    /// <summary>True after a failure too, so that nobody waits for ever.</summary>
    public bool IsFinished { get; private set; }

    public static IEnumerator DoCallWaitForSeconds(float seconds, Action act)
    {
        yield return new WaitForSeconds(seconds);
        act();
    }

    /// <summary>Waits until all have ended; then the first failure goes to who waits.</summary>
    public static IEnumerator WaitAll(IReadOnlyCollection<CoroutineWrapper> routines)
    {
        while (!routines.All(routine => routine.IsFinished))
        {
            yield return null;
        }

        if (routines.FirstOrDefault(routine => routine._error is not null) is { } failed)
        {
            ExceptionDispatchInfo.Throw(failed._error!);
        }
    }
}

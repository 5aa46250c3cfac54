using System.Collections;

namespace InGame;

/// <summary>A routine that was started at once and may run beside others.</summary>
public sealed class CoroutineWrapper
{
    public CoroutineWrapper(IEnumerator routine, MainSystem sys) => throw new NotImplementedException();

    public bool IsFinished { get; private set; }

    public static IEnumerator DoCallWaitForSeconds(float seconds, Action act) => throw new NotImplementedException();
}

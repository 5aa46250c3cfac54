using System.Collections;

namespace InGame;

/// <summary>What effects need of the run in which they play.</summary>
public interface IEffectHost : IAudioConsumer
{
    /// <summary>Starts a routine that nobody waits for.</summary>
    Routine StartRoutine(IEnumerator routine);

    /// <summary>Runs routines side by side, and ends with the last.</summary>
    IEnumerator Parallel(params IEnumerator[] routines);

    bool IsWallCell(Loc loc);
}

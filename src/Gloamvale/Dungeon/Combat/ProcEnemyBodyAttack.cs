using System.Collections;

namespace InGame;

/// <summary>A monster throws itself at its target and goes back.</summary>
public static class ProcEnemyBodyAttack
{
    /// <summary>The given routine is what happens when it arrives.</summary>
    public static IEnumerator Run(Enemy sender, CharacterBase target, IEnumerator proc, MainSystem sys) =>
        throw new NotImplementedException();
}

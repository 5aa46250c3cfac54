using System.Collections;

namespace InGame;

/// <summary>Throws its whole body at the target.</summary>
public sealed class ActEnemyBodyAttack(Enemy enemy, CharacterBase target, Loc targetLoc, DirectDamageResult damage)
    : ActEnemyBlowBase(enemy, target, targetLoc, damage)
{
    protected override IEnumerator Strike(MainSystem sys)
    {
        var proc = NeedsApplySideEffect(sys.Random) ? HitWithSideEffect(sys) : HitOrMiss(sys);
        yield return ProcEnemyBodyAttack.Run(Enemy, Target, proc, sys);
        yield return ReflectDirectDamageIf(sys);
    }

    private IEnumerator HitWithSideEffect(MainSystem sys)
    {
        yield return sys.Parallel(HitAttack(Target, sys), Enemy.Skill.PlaySideEffect(Target, sys));
        yield return Enemy.Skill.ApplySideEffect(Target, sys);
    }
}

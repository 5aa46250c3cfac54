using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>The ordinary blow.</summary>
public sealed class ActEnemyAttack(Enemy enemy, CharacterBase target, Loc targetLoc, DirectDamageResult damage)
    : ActEnemyBlowBase(enemy, target, targetLoc, damage)
{
    protected override IEnumerator Strike(MainSystem sys)
    {
        var isApplySideEffect = NeedsApplySideEffect(sys.Random);
        yield return sys.Parallel(Swing(isApplySideEffect, sys), StartMoveOnAttack());
        yield return ReflectDirectDamageIf(sys);
        yield return sys.OnCaptureEnemyIfExists(isOwnerDied: false);
    }

    private IEnumerator Swing(bool isApplySideEffect, MainSystem sys)
    {
        sys.Play(SoundEffects.EnemyAttackSwing);
        Enemy.PlayAttack();
        yield return Enemy.WaitAnimation(Enemy.AnimParams.AttackHitStartFrameNo);
        var blow = sys.Parallel(HitOrMiss(sys), ReturnTo(Enemy.Loc.ToPosition()));
        if (!isApplySideEffect)
        {
            yield return blow;
            yield break;
        }

        yield return sys.Parallel(blow, Enemy.Skill.PlaySideEffect(Target, sys));
        yield return Enemy.Skill.ApplySideEffect(Target, sys);
    }
}

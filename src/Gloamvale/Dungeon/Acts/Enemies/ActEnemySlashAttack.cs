using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>The single slash of a swordsman whose art is sealed.</summary>
public sealed class ActEnemySlashAttack(Enemy enemy, CharacterBase target, Loc targetLoc, DirectDamageResult damage)
    : ActEnemyBlowBase(enemy, target, targetLoc, damage)
{
    protected override IEnumerator Strike(MainSystem sys)
    {
        if (Enemy.AttackMotionType == EnemyAttackMotionType.Samurai)
        {
            yield return Enemy.PlayOneShotKamae();
        }

        yield return sys.Parallel(Slash(sys), StartMoveOnAttack());
        yield return ReflectDirectDamageIf(sys);
    }

    private IEnumerator Slash(MainSystem sys)
    {
        sys.Play(SoundEffects.EnemyAttackSwing);
        Enemy.PlaySlashAttack();
        yield return Enemy.WaitAnimation(Enemy.AnimParams.AttackHitStartFrameNo);
        yield return sys.Parallel(HitOrMiss(sys), ReturnTo(Enemy.Loc.ToPosition()));
    }
}

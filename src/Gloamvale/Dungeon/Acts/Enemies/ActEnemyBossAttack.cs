using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>The blow of a large boss, who needs no lunge.</summary>
public sealed class ActEnemyBossAttack(Enemy enemy, CharacterBase target, Loc targetLoc, DirectDamageResult damage)
    : ActEnemyAttackBase(enemy, target, targetLoc, damage)
{
    private const int SlashFramesBeforeHit = 3;

    protected override IEnumerator Run(MainSystem sys)
    {
        FaceTarget(sys);
        var hitFrame = Enemy.AnimParams.AttackHitStartFrameNo;
        sys.Play(SoundEffects.EnemyAttackSwing);
        Enemy.PlayAttack();
        yield return Enemy.WaitAnimation(hitFrame - SlashFramesBeforeHit);
        if (Enemy.IsAnimationRunning)
        {
            sys.StartRoutine(SSEffect.MaouSlash(Target.ActualPosition));
        }

        yield return Enemy.WaitAnimation(hitFrame);
        yield return sys.Parallel(HitOrMiss(sys), Enemy.RestoreWalkAnimation(KinemoraExtensions.LastFrame));
        yield return ReflectDirectDamageIf(sys);
        yield return sys.OnCaptureEnemyIfExists(isOwnerDied: false);
    }
}

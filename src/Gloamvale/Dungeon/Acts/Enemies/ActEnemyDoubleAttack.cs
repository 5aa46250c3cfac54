using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Two blows in one swing. Whom they kill dies after both.</summary>
public sealed class ActEnemyDoubleAttack(
    Enemy enemy, CharacterBase target, Loc targetLoc, DirectDamageResult damageResult1, DirectDamageResult damageResult2)
    : ActEnemyBlowBase(enemy, target, targetLoc, damageResult1)
{
    // The second number stands a little beside the first, and before it.
    private static PopupParam FirstPopup => new(0, 0.5f);

    private static PopupParam SecondPopup => new(Config.ActualMapChipSize * 0.125f, 0);

    private DamageCause Cause => new(CauseType.Enemy, Enemy.Id);

    protected override IEnumerator Strike(MainSystem sys)
    {
        if (Enemy.AttackMotionType == EnemyAttackMotionType.Samurai)
        {
            yield return Enemy.PlayOneShotKamae();
        }

        // It stays close for the second blow.
        yield return sys.Parallel(Swing(sys), StartMoveOnAttack(isSingleBlow: false));
        yield return Proc.DieIf(Enemy, Target, isLostExp: false, Cause, sys);
        int[] damages = [.. new[] { Damage, damageResult2 }.Where(result => result.IsHit).Select(result => result.Damage)];
        yield return Proc.ReflectDirectDamageIf(Enemy, Target, damages, sys);
        yield return sys.OnCaptureEnemyIfExists(isOwnerDied: false);
    }

    private IEnumerator Swing(MainSystem sys)
    {
        var getBodyPosition = GetBodyPositionFn();
        sys.Play(SoundEffects.EnemyAttackSwing);
        Enemy.PlayAttack();
        yield return WaitStartHit(Enemy.AnimParams.AttackHitStartFrameNo, getBodyPosition);
        yield return Blow(Damage, FirstPopup, sys);
        yield return WaitStartHit(Enemy.AnimParams.AdditionalAttackHitStartFrameNo, getBodyPosition);
        sys.Play(SoundEffects.EnemyAttackSwing);
        yield return Blow(damageResult2, SecondPopup, sys);
        yield return ReturnTo(Enemy.Loc.ToPosition());
    }

    /// <summary>Where the body is: within the clip it moves away from the sprite's place.</summary>
    private Func<Vector3> GetBodyPositionFn()
    {
        var (body, position) = (Enemy.GetBody(), Enemy.Position);
        var start = body?.Position ?? default;
        return () => position + (body?.Position ?? default) - start;
    }

    /// <summary>Keeps the shadow under the body until a frame of the clip.</summary>
    private IEnumerator WaitStartHit(int waitFrameNo, Func<Vector3> getBodyPosition)
    {
        while (Enemy.IsAnimationRunning)
        {
            Enemy.SyncShadowPosition(getBodyPosition());
            if (Enemy.AnimationFrameNoNow >= waitFrameNo)
            {
                break;
            }

            yield return null;
        }
    }

    private IEnumerator Blow(DirectDamageResult result, PopupParam popup, MainSystem sys)
    {
        if (result.IsMiss)
        {
            ShowMiss(Target, sys);
            sys.StartRoutine(EffectAnim.PopupMiss(Target, popup.Offset, popup.Z));
            yield break;
        }

        // A metal body doesn't help against these.
        var damage = Target.TakesNoDamage ? 0 : result.Damage;
        sys.Msg.Damage(Enemy, Target, damage, isCritical: false);
        sys.PlaySeDamage(Target, isCritical: false);
        Target.DamageHp(damage, Cause, sys.Random);
        sys.StartRoutine(EffectAnim.PopupDamageValue(Target, damage, popup.Offset, popup.Z));
        var isWakeUp = Target.IsStatus(StatusType.DeepSleep) && sys.IsFire(sys.DungeonSettingMaster.DeepSleepWakeUpProbability);
        Target.ShowHit(Enemy);
        yield return Target.ActionDamage(Target.Dir, isWakeUp);
    }

    private readonly struct PopupParam(float offsetXY, float z)
    {
        public Vector3 Offset { get; } = new(offsetXY, offsetXY, 0);

        public float Z { get; } = z;
    }
}

using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Randoms;

namespace InGame;

/// <summary>A monster's blow. Its outcome is settled before anything plays.</summary>
public abstract class ActEnemyAttackBase(Enemy enemy, CharacterBase target, Loc targetLoc, DirectDamageResult damage)
    : ActEnemyBase(enemy)
{
    private const float LungeDuration = 0.1f;

    public CharacterBase Target { get; } = target;

    public Loc TargetLoc { get; } = targetLoc;

    public int DamageValue => Damage.Damage;

    public bool IsMiss => Damage.IsMiss;

    public bool IsHit => Damage.IsHit;

    protected DirectDamageResult Damage { get; } = damage;

    /// <summary>Lets the player face who attacks, unless it can't see it.</summary>
    public static void TurnAroundTargetIfNeeded(CharacterBase target, CharacterBase actor, MainSystem sys)
    {
        if (target is not Player { IsVisibleGhost: false } || actor is not Enemy { IsGhostFamily: true })
        {
            Utils.TurnAroundTargetIfNeeded(target, actor, sys);
        }
    }

    /// <summary>True when the target has died or moved away.</summary>
    public override bool IsInvalid() => Target.Hp < 1 || !Target.IsOccupy(TargetLoc);

    /// <summary>Whether the monster's skill comes with the blow.</summary>
    protected bool NeedsApplySideEffect(RandomBase random) =>
        IsHit
        && Enemy.Skill.IsSideEffect
        && !Enemy.IsStatus(StatusType.Seal)
        && Enemy.Skill.NeedsApplySideEffect(Target, random)
        && Utils.IsFire(Enemy.SkillInvokeProbability, random);

    protected void FaceTarget(MainSystem sys)
    {
        Enemy.TurnAround(Target);
        TurnAroundTargetIfNeeded(Target, Enemy, sys);
    }

    /// <summary>What the settled blow does.</summary>
    protected IEnumerator HitOrMiss(MainSystem sys) => IsHit ? HitAttack(Target, sys) : MissAttack(Target, sys);

    protected IEnumerator HitAttack(CharacterBase target, MainSystem sys)
    {
        var value = Utils.IsMetalBody(target) ? Math.Min(1, DamageValue) : DamageValue;
        sys.Msg.Damage(Enemy, target, value, isCritical: false);
        sys.PlaySeDamage(target, isCritical: false);
        yield return Proc.DirectDamage(Enemy, target, value, sys);
    }

    protected IEnumerator MissAttack(CharacterBase target, MainSystem sys)
    {
        ShowMiss(target, sys);
        yield return EffectAnim.PopupMiss(target);
    }

    protected void ShowMiss(CharacterBase target, MainSystem sys)
    {
        sys.Msg.Miss(Enemy);
        if (!target.IsStatusSleepFamily())
        {
            target.PlayWalk();
        }

        target.ShowDodge(Enemy);
        sys.Play(SoundEffects.EnemyAttackMiss);
    }

    /// <summary>Lunges at the target. What nobody sees needs no movement.</summary>
    protected IEnumerator StartMoveOnAttack(bool isSingleBlow = true)
    {
        if (Enemy.Visible)
        {
            if (isSingleBlow && Enemy.AnimParams.AttackApproachDistanceRate > 0)
            {
                Enemy.ShowLunge(Enemy.AnimParams.AttackHitStartFrameNo);
            }

            var dst = CharacterUtils.CalcEnemyAttackDstPosition(Enemy, Target);
            yield return CAction.MoveWithEase(Enemy, LungeDuration, dst, EaseType.OutExpo);
        }
    }

    /// <summary>Ends the blow's movement, then goes back.</summary>
    protected IEnumerator ReturnTo(Vector3 position)
    {
        yield return Enemy.WaitAnimation();
        Enemy.Position = position;
        Enemy.PlayWalk();
    }

    protected IEnumerator ReflectDirectDamageIf(MainSystem sys)
    {
        if (IsHit)
        {
            yield return Proc.ReflectDirectDamageIf(Enemy, Target, [DamageValue], sys);
        }
    }

    /// <summary>Some skills follow a blow that hit.</summary>
    protected override IEnumerator RunAdditional(MainSystem sys)
    {
        if (!Enemy.IsStatus(StatusType.Seal)
            && IsHit
            && Target.Hp > 0
            && Enemy.Skill.IsAdditional
            && sys.IsFire(Enemy.SkillInvokeProbability))
        {
            yield return Enemy.Skill.Apply(Enemy, Target, sys);
        }
    }
}

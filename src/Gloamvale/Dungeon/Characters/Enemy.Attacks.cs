using PvCommon.Randoms;

namespace InGame;

public partial class Enemy
{
    /// <summary>Whether it strikes at all; some only run, stand in the way or use their skill.</summary>
    public bool DirectAttackEnabled => StrategyType switch
    {
        StrategyType.Runaway or StrategyType.RunawayDoubleSpeed or StrategyType.Npc or StrategyType.Blocker
            or StrategyType.NormalButCannotDirectAttack => false,
        StrategyType.NaiveRunaway => IsStatus(StatusType.Seal),
        _ => true,
    };

    /// <summary>Whether it has a skill to use by itself, and not only with its blows.</summary>
    public bool CanInvokeSkill() =>
        !IsStatus(StatusType.Seal)
        && !Skill.IsAdditional
        && !Skill.IsSideEffect
        && SkillId is not (SkillType.None or SkillType.Mimic);

    public bool CalcHit(CharacterBase target, RandomBase random)
    {
        if (HasAbility(AbilityType.EnemyNormalAttackAlwaysHit))
        {
            return true;
        }

        var percent = StrategyType == StrategyType.ArrowAttack ? _settingMaster.EnemyArrowHitProbability : _settingMaster.EnemyAttackHitProbability;
        return Utils.IsFirePermyriad(percent * 100 - target.GetAbilitySumValueOrDefault(AbilityType.EvasionUp, 0), random);
    }

    public DirectDamageResult CalcDamageResult(CharacterBase target, RandomBase random)
    {
        if (!CalcHit(target, random))
        {
            return new DirectDamageResult(0, IsMiss: true);
        }

        var damage = target.TakesNoDamage ? 0
            : target is Player ? DamageCalculator.CalcPlayerDamage(this, target, random)
            : DamageCalculator.CalcEnemyDamageFromEnemy(this, target, random);
        return new DirectDamageResult(damage, IsMiss: false);
    }

    public Act CreateActAttack(CharacterBase target, Loc targetLoc, RandomBase random) =>
        CreateActAttack(target, targetLoc, CalcDamageResult(target, random), random);

    public Act CreateActAttack(CharacterBase target, Loc targetLoc, DirectDamageResult damageResult, RandomBase random) => AttackMotionType switch
    {
        EnemyAttackMotionType.Slime_Fairy => new ActEnemyBodyAttack(this, target, targetLoc, damageResult),
        EnemyAttackMotionType.DarkElf => new ActEnemyShootArrowAttack(this, target, targetLoc, damageResult),
        EnemyAttackMotionType.Samurai or EnemyAttackMotionType.BlizzardKnight => IsStatus(StatusType.Seal)
            ? new ActEnemySlashAttack(this, target, targetLoc, damageResult)
            : new ActEnemyDoubleAttack(this, target, targetLoc, damageResult, CalcDamageResult(target, random)),
        EnemyAttackMotionType.Boss => new ActEnemyBossAttack(this, target, targetLoc, damageResult),
        _ => new ActEnemyAttack(this, target, targetLoc, damageResult),
    };

    public Act CreateActSkillAttack(CharacterBase target, Loc? targetLoc) => new ActEnemySkillAttack(this, target, targetLoc, null);
}

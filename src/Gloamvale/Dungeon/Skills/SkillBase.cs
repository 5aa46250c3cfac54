using System.Collections;
using PvCommon.Randoms;

namespace InGame;

/// <summary>What an item, a trap, a blow or a crystal does. The base of everything does nothing.</summary>
public abstract class SkillBase(Skill? skill, SkillOwner skillOwner)
{
    private static readonly (SkillDamageAttribute Attribute, AbilityType Reduction)[] Reductions =
    [
        (SkillDamageAttribute.Fire, AbilityType.FireReduction),
        (SkillDamageAttribute.Thunder, AbilityType.ThunderReduction),
        (SkillDamageAttribute.Ice, AbilityType.IceReduction),
    ];

    public SkillOwner Owner { get; } = skillOwner;

    public SkillType SkillId => skill?.Id ?? SkillType.None;

    public int[] Values => skill?.Values ?? [];

    public int Value1 => GetValue(0, 0);

    public int Value2 => GetValue(1, 0);

    public int Value3 => GetValue(2, 0);

    public int Value4 => GetValue(3, 0);

    public virtual SkillDamageAttribute DamageAttributes => SkillDamageAttribute.None;

    public virtual bool IsMoveNextFloorRequested => false;

    /// <summary>Whether using it leads out of the dungeon.</summary>
    public virtual bool IsEscape => false;

    public virtual SkillEscapeDungeonType EscapeType => SkillEscapeDungeonType.OnlyWeaponAndShield;

    /// <summary>Whether a wand shows its own hit before the skill.</summary>
    public virtual bool ShouldDisplayWandHitEffect => true;

    public virtual SkillExecuteType SkillExecuteType => SkillExecuteType.Normal;

    /// <summary>Whether it follows an ordinary blow that hit, through <see cref="Apply"/>.</summary>
    public virtual bool IsAdditional => false;

    /// <summary>Whether it comes with an ordinary blow, at the same moment.</summary>
    public virtual bool IsSideEffect => false;

    /// <summary>Somebody uses the item or steps on the trap.</summary>
    public virtual IEnumerator Use(CharacterBase sender, MainSystem sys) => Nothing();

    /// <summary>Somebody uses the item on another item.</summary>
    public virtual IEnumerator Use(CharacterBase sender, DungeonItem targetItem, MainSystem sys) => Nothing();

    /// <summary>The thrown item or the wand's star reaches somebody.</summary>
    public virtual IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => Nothing();

    /// <summary>The wand's star reaches nobody and ends on a cell.</summary>
    public virtual IEnumerator Hit(CharacterBase sender, Loc target, MainSystem sys) => Nothing();

    /// <summary>A monster uses its skill.</summary>
    public virtual IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys) => Nothing();

    /// <summary>Plays together with the blow.</summary>
    public virtual IEnumerator PlaySideEffect(CharacterBase target, MainSystem sys) => Nothing();

    /// <summary>Asked before the blow plays.</summary>
    public virtual bool NeedsApplySideEffect(CharacterBase target, RandomBase random) => false;

    /// <summary>Follows the blow and its picture.</summary>
    public virtual IEnumerator ApplySideEffect(CharacterBase target, MainSystem sys) => Nothing();

    /// <summary>Whether it would change anything for the target.</summary>
    public virtual bool IsEffective(CharacterBase target) => true;

    /// <summary>Whether a monster may use it on a player who stands, or will stand, on a cell.</summary>
    public virtual bool IsValidApply(Player player, Loc playerNextLoc) => true;

    internal int GetValue(int index, int defaultValue) => Values.SafeGet(index, defaultValue);

    protected static IEnumerator Nothing()
    {
        yield break;
    }

    /// <summary>Both ends count; always takes one draw.</summary>
    protected static int RandomRangeDamage(int minDamage, int maxDamage, RandomBase random) =>
        Utils.RandomRange(Math.Max(0, minDamage), maxDamage, random);

    protected int DrawDamage(MainSystem sys) => RandomRangeDamage(Value1, Value2, sys.Random);

    /// <summary>For what grows: at least 1.</summary>
    protected int DrawGain(MainSystem sys) => Utils.RandomRange(Math.Max(1, Value1), Value2, sys.Random);

    /// <summary>Does to somebody what another skill does to its user.</summary>
    protected IEnumerator UseOther(SkillType skillType, int[] values, CharacterBase target, MainSystem sys) =>
        SkillFactory.Create(new Skill(skillType, values), Owner).Use(target, sys);

    /// <summary>Takes something from a monster, if the bag has room for it.</summary>
    protected static PlayerStealResult Steal(Player player, Enemy target, int stealSuccessProbability, MainSystem sys)
    {
        if (player.BaggageIsFull)
        {
            return new PlayerStealResult(StealResultType.BaggageFull);
        }

        if (!sys.IsFire(stealSuccessProbability))
        {
            return new PlayerStealResult(StealResultType.Failure);
        }

        return target.TakeAwayStealableItem(sys) is { } item
            ? new PlayerStealResult(StealResultType.Success, item)
            : new PlayerStealResult(StealResultType.NoItem);
    }

    /// <summary>Deals damage, less what protects the target from this skill.</summary>
    protected IEnumerator DamageFixed(
        CharacterBase target, int damage, CharacterBase sender, MainSystem sys, bool isShowLogMessage = true)
    {
        damage = ReduceDamage(target, damage);
        Utils.TurnAroundTargetIfNeeded(target, sender, sys);
        if (isShowLogMessage)
        {
            sys.Msg.Damage(target, damage);
        }

        yield return Proc.DamageBySkill(sender, target, damage, Owner, sys);
    }

    protected static IEnumerator EffectPopupResist(CharacterBase target, MainSystem sys, bool isShowLogMessage = true) =>
        Proc.EffectPopupResist(target, sys, isShowLogMessage);

    protected static IEnumerator LogNotWorking(MainSystem sys) => sys.MessageWithWait(TermDefinition.DungeonPage.Skill_NotWorking);

    protected static IEnumerator LogAlreadyInStatus(StatusType statusType, MainSystem sys) => sys.MessageFormatWithWait(
        TermDefinition.DungeonPage.Skill_AlreadyInStatus, MessageManager.MessageStatus(statusType));

    protected static IEnumerator LogApplyStatus(CharacterBase target, StatusType statusType, MainSystem sys) =>
        sys.MessageFormatWithWait(
            TermDefinition.DungeonPage.ApplyStatusFormat, target.Name, MessageManager.MessageStatus(statusType));

    private int ReduceDamage(CharacterBase target, int damage)
    {
        var factor = 1f;
        foreach (var (attribute, reduction) in Reductions)
        {
            if (DamageAttributes.HasFlag(attribute))
            {
                factor *= target.CalcDamageReductionFactorByAbility(reduction);
            }
        }

        if (factor != 1)
        {
            damage = Math.Max(0, (int)(factor * damage));
        }

        if (Utils.IsMetalBody(target) && !DamageAttributes.HasFlag(SkillDamageAttribute.MetalBodyDefenseBreak))
        {
            damage = Math.Min(1, damage);
        }

        return target is Player { AdversityDamageFactor: { } adversity } ? (int)(adversity * damage) : damage;
    }
}

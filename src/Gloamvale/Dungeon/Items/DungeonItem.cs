using System.Collections;
using PvCommon;
using PvCommon.Randoms;

namespace InGame;

/// <summary>An item inside a run, with all that this run did to it.</summary>
public sealed partial class DungeonItem
{
    private readonly LastingSubject<int> _valueChanged = new();
    private readonly SkillBase _skill;
    private int? _mimicEnemyId;

    public DungeonItem(int id, ItemMaster master, int value, BonusAbility? bonusAbility)
    {
        Id = id;
        Master = master;
        BonusAbility = bonusAbility;
        Value = IsWeapon || IsShield ? Math.Min(master.StrengthUpgradeUpperLimit, value) : value;
        _skill = SkillFactory.Create(master.Skill, new SkillOwner(SkillOwnerType.Item, master.SkillId, null, master, null));
    }

    /// <summary>Unlike any other item's in this run.</summary>
    public int Id { get; }

    public ItemMaster Master { get; }

    public int MasterId => Master.Id;

    public ItemCategoryType Type => Master.Type;

    public int ImageId => Master.ImageId;

    public int Strength => Master.Strength;

    public int Order => Master.Order;

    /// <summary>
    /// The arrows of a bundle, the uses of a wand, the coins of gold, the correction of a weapon's or shield's strength, or the
    /// image of the enemy that a crystal holds.
    /// </summary>
    public int Value
    {
        get;
        set
        {
            field = value;
            _valueChanged.OnNext(value);
        }
    }

    public IObservable<int> ValueChanged => _valueChanged;

    public BonusAbility? BonusAbility { get; private set; }

    /// <summary>An ability that ends with the run.</summary>
    public Ability? TemporaryAbility { get; private set; }

    public bool IsCursed { get; private set; }

    /// <summary>Whether an enemy only looks like this item.</summary>
    public bool IsMimic => _mimicEnemyId is not null;

    public bool IsWeapon => Type == ItemCategoryType.Weapon;

    public bool IsShield => Type == ItemCategoryType.Shield;

    public bool IsArrow => Type == ItemCategoryType.Arrow;

    public bool IsFood => Type == ItemCategoryType.Food;

    public bool IsPotion => Type == ItemCategoryType.Potion;

    public bool IsMagic => Type == ItemCategoryType.Magic;

    public bool IsWand => Type == ItemCategoryType.Wand;

    public bool IsGold => Type == ItemCategoryType.Gold;

    public bool IsAccessory => Type == ItemCategoryType.Accessory;

    public bool IsCrystal => Type == ItemCategoryType.Crystal;

    public bool IsFeed => Type == ItemCategoryType.Feed;

    public bool CanEquip => Type.CanEquip();

    public SkillType SkillId => _skill.SkillId;

    public bool HasAnySkill => _skill is not SkillNone;

    public SkillExecuteType SkillExecuteType => _skill.SkillExecuteType;

    /// <summary>Whether using it leaves the dungeon.</summary>
    public bool IsEscape => _skill.IsEscape;

    public SkillEscapeDungeonType EscapeType => _skill.EscapeType;

    public bool ShouldDisplayWandHitEffect => _skill.ShouldDisplayWandHitEffect;

    public bool HasSkill(SkillType skillType) => SkillId == skillType;

    public IEnumerator Use(CharacterBase sender, MainSystem sys) => _skill.Use(sender, sys);

    public IEnumerator Use(CharacterBase sender, DungeonItem targetItem, MainSystem sys) => _skill.Use(sender, targetItem, sys);

    public IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => _skill.Hit(sender, target, sys);

    public IEnumerator Hit(CharacterBase sender, Loc target, MainSystem sys) => _skill.Hit(sender, target, sys);

    public bool HasAbility(AbilityType abilityType) => GetAbilityValues(abilityType).Any();

    public IEnumerable<int> GetAbilityValues(AbilityType abilityType) =>
        from ability in (Ability?[])[.. Master.Abilities ?? [], BonusAbility?.Ability, TemporaryAbility]
        where ability?.Id == abilityType
        select ability.Value;

    /// <summary>None when the item lacks the ability.</summary>
    public int? GetAbilitySumValue(AbilityType abilityType) => GetAbilityValues(abilityType).ToArray() is { Length: > 0 } values ? values.Sum() : null;

    public void SetTemporaryAbility(Ability? ability) => TemporaryAbility = ability;

    /// <summary>Draws another or a stronger bonus ability, and tells whether it came from the next rank.</summary>
    public bool RedrawBonusAbility(MasterRepository masters, int rankUpProbability, RandomBase random)
    {
        var bonus = BonusAbility!;
        var isRankUp = random.Next(100) < rankUpProbability;
        var drawn = masters.RedrawAbility(bonus.CorrectedRank + (isRankUp ? 1 : 0), bonus.Ability!, Master, random);
        BonusAbility = new BonusAbility(bonus.CorrectedRank, drawn?.Ability ?? bonus.Ability);
        return isRankUp;
    }

    public void Debug_AddBonusAbility(Ability? ability) => BonusAbility = ability is null ? null : new BonusAbility(1, ability);

    public void IncreaseValue(int n) => Value += n;

    public void DecreaseValue(int n) => Value -= n;

    /// <summary>Takes one arrow off a bundle.</summary>
    public DungeonItem RemoveOne()
    {
        DecreaseValue(1);
        return DungeonItemFactory.CreateWithValue(this, 1);
    }

    /// <summary>Takes away what wear has done to a weapon or shield.</summary>
    public void Repair() => Value = Math.Max(0, Value);

    public bool CanUpgradeStrength() => Value < Math.Max(0, Master.StrengthUpgradeUpperLimit);

    /// <summary>Whether it became stronger.</summary>
    public bool UpgradeStrength(int delta)
    {
        var old = Value;
        Value = Math.Min(Math.Max(0, Master.StrengthUpgradeUpperLimit), old + delta);
        return Value > old;
    }

    /// <summary>Whether it became weaker.</summary>
    public bool DowngradeStrength(int delta, int equipmentCorrectionValueLowerLimit)
    {
        var old = Value;
        Value = Math.Max(equipmentCorrectionValueLowerLimit, old - delta);
        return Value < old;
    }

    public void SetCurse() => IsCursed = true;

    public void RemoveCurse() => IsCursed = false;

    public void SetMimic(int enemyId) => _mimicEnemyId = enemyId;

    public int GetMimicEnemyId() => _mimicEnemyId ?? throw new InvalidOperationException($"{TrueName} is no enemy in disguise.");
}

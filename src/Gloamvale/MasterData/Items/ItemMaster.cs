using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A kind of item. Each item also has a value, which counts arrows, uses or coins, or corrects the strength.</summary>
[Record(Key = nameof(Id))]
public sealed partial class ItemMaster
{
    [Field(0)] public int Id { get; set; }

    /// <summary>The rank from which its bonus abilities are drawn.</summary>
    [Field(1)] public int Rank { get; set; }

    [Field(2)] public string Name { get; set; }

    [Field(3)] public string Description { get; set; }

    [Field(4)] public int? OrderInternal { get; set; }

    [Field(5)] public ItemCategoryType Type { get; set; }

    [Field(6)] public Skill? Skill { get; set; }

    /// <summary>What it gives to whoever wears it.</summary>
    [Field(7)] public Ability[]? Abilities { get; set; }

    /// <summary>The attack of a weapon, the defence of a shield, the bonus of a headgear.</summary>
    [Field(8)] public int Strength { get; set; }

    /// <summary>The highest correction of a weapon or shield.</summary>
    [Field(9)] public int StrengthUpgradeUpperLimit { get; set; }

    [Field(10)] public int MinUsageCount { get; set; }

    [Field(11)] public int MaxUsageCount { get; set; }

    [Field(12)] public int BaseSellingPrice { get; set; }

    /// <summary>Added for each point of the value.</summary>
    [Field(13)] public int CorrectionSellingPrice { get; set; }

    [Field(14)] public bool? IsDisableSaleInternal { get; set; }

    [Field(15)] public bool? CannotLoseInternal { get; set; }

    [Field(16)] public int ImageId { get; set; }

    [Field(17)] public string? Memo { get; set; }

    public SkillType SkillId => Skill?.Id ?? SkillType.None;

    /// <summary>The place among the items of its category; items without one come last.</summary>
    public int Order => OrderInternal ?? int.MaxValue;

    public bool HasDungeonEscapeSkill => SkillId == SkillType.EscapeDungeon;

    public bool IsDisableSale => IsDisableSaleInternal ?? false;

    /// <summary>Whether thieves and falls leave it to the player.</summary>
    public bool CannotLose => CannotLoseInternal ?? false;

    public int GetSellingPrice(int value) => Type switch
    {
        ItemCategoryType.Weapon or ItemCategoryType.Shield or ItemCategoryType.Arrow or ItemCategoryType.Wand =>
            Math.Max(0, BaseSellingPrice + value * CorrectionSellingPrice),
        ItemCategoryType.Gold => value,
        _ => Math.Max(0, BaseSellingPrice),
    };

    /// <summary>The attack of a weapon with this value; nothing for other items.</summary>
    public int? GetOffense(int value) => Type == ItemCategoryType.Weapon ? Math.Max(0, Strength + value) : null;

    /// <summary>The defence of a shield with this value; nothing for other items.</summary>
    public int? GetDefense(int value) => Type == ItemCategoryType.Shield ? Math.Max(0, Strength + value) : null;
}

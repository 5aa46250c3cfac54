/*
 * Describes one playable character: its portrait, starting hit points, power, carrying limits,
 * abilities, and the skills that eating may trigger. The weights in SkillEntries count only
 * against each other, so entries of 1 and 3 come up once and three times in four. The nullable
 * fields may be left out of a row, so readers must handle null there.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A character that players can choose.</summary>
[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class CharacterMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public int Order { get; set; }

    [Field(2)] public string Name { get; set; }

    [Field(3)] public string Description { get; set; }

    [Field(4)] public int ImageId { get; set; }

    [Field(5)] public DramaActorDisplay Actor { get; set; }

    [Field(6)] public string? UnlockMessage { get; set; }

    [Field(7)] public UnlockCondition? UnlockCondition { get; set; }

    [Field(8)] public int InitialHp { get; set; }

    [Field(9)] public int Power { get; set; }

    [Field(10)] public int ItemMaxCount { get; set; }

    [Field(11)] public int CrystalMaxCount { get; set; }

    [Field(12)] public Ability[]? Abilities { get; set; }

    /// <summary>What eating may set off.</summary>
    [Field(13)] public CharacterSkillEntry[]? SkillEntries { get; set; }

    /// <summary>
    /// Ids of ItemMaster rows; null when the character lists no headgear.
    /// </summary>
    [Field(14), RefersTo(typeof(ItemMaster), As = "HeadgearItemMasters")] public int[]? HeadgearItemIds { get; set; }

    [Field(15)] public string? Memo { get; set; }
}

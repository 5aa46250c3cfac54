/*
 * Describes one errand: how it is unlocked, how many minutes and tickets it takes, and what it
 * brings back. Rewards must be present, while the once-only table and the bonus ability list are
 * optional.
 */
using GeneratedCommon;
using PvCommon.Randoms;

namespace Pelvane.Gloamvale;

/// <summary>An errand on which a character is sent for some time.</summary>
[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class ExpeditionMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public int Order { get; set; }

    [Field(2)] public string Name { get; set; }

    [Field(3)] public string Description { get; set; }

    [Field(4)] public int ImageId { get; set; }

    [Field(5)] public int MapChipId { get; set; }

    [Field(6)] public DungeonBgmType Bgm { get; set; }

    [Field(7)] public string? UnlockMessage { get; set; }

    [Field(8)] public UnlockCondition? UnlockCondition { get; set; }

    [Field(9)] public int Minutes { get; set; }

    /// <summary>
    /// May be null; RequiredTicketCount gives 0 in that case, so callers should read that one.
    /// </summary>
    [Field(10)] public int? RequiredTicketCountInternal { get; set; }

    [Field(11)] public JustOnceItemLotteryTable? JustOnceItemLotteryTable { get; set; }

    [Field(12, ArrayRequired = true)] public ItemLotteryItem[] Rewards { get; set; }

    /// <summary>
    /// One list for the whole errand, since there are no floors to choose by as in DungeonMaster.
    /// When it is null, LotteryAbility returns null without using the random source.
    /// </summary>
    [Field(13)] public BonusAbilityRankLotteryItem[]? BonusAbilityRankLotteryItems { get; set; }

    [Field(14)] public string? Memo { get; set; }

    public int RequiredTicketCount => RequiredTicketCountInternal ?? 0;

    /// <summary>Draws the bonus ability of an ordinary reward.</summary>
    public BonusAbility? LotteryAbility(ItemMaster itemMaster, RandomBase random) =>
        BonusAbilityRankLotteryItems is { } items ? MasterRepository.LotteryAbility(items, itemMaster, random) : null;
}

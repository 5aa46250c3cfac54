/*
 * Describes one dungeon: its floors, entry rules, curse chances, help pages, rewards and platform
 * ids. Properties marked Field are master data, while Achievement, IsUnlocked and IsNew hold the
 * player's state on the same object and change whenever the dungeons are listed. The Is…
 * properties derived from DungeonType and MaxContinueCount are computed on each read, so they
 * cannot drift from the data. LotteryAbility picks the table for a floor and leaves the draw
 * itself to MasterRepository.
 */
using GeneratedCommon;
using PvCommon.Randoms;

namespace Pelvane.Gloamvale;

[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class DungeonMaster
{
    [Field(0)] public int Id { get; set; }

    /// <summary>The first floor; the others have the ids after it.</summary>
    [Field(1), RefersTo(typeof(FloorMaster))] public int FloorId { get; set; }

    [Field(2)] public int Order { get; set; }

    [Field(3)] public string DungeonName { get; set; }

    [Field(4)] public string Description { get; set; }

    /// <summary>
    /// Together with FloorId this fixes the range of floor rows: a FloorId of 101 and a count of 5
    /// take ids 101 to 105, so those ids must be consecutive.
    /// </summary>
    [Field(5)] public int FloorCount { get; set; }

    [Field(6)] public int? BossFloor { get; set; }

    [Field(7)] public DungeonType DungeonType { get; set; }

    [Field(8)] public TimeAttackInfo? TimeAttackInfo { get; set; }

    [Field(9)] public Checkpoint? Checkpoint { get; set; }

    [Field(10)] public string? UnlockMessage { get; set; }

    [Field(11)] public UnlockCondition? UnlockCondition { get; set; }

    [Field(12)] public DungeonUnidentifiableItemType UnidentifiableItemType { get; set; }

    /// <summary>Per 10,000.</summary>
    [Field(13)] public int WeaponAndShieldCurseProbability { get; set; }

    /// <summary>Per 10,000.</summary>
    [Field(14)] public int AccessoryCurseProbability { get; set; }

    [Field(15)] public bool CanBringItem { get; set; }

    [Field(16)] public bool? CanCaptureEnemy { get; set; }

    /// <summary>What a boosted run adds. Its value is a percentage, but 150 counts as 300, and 200 as 500.</summary>
    [Field(17)] public Ability? BoostAbility { get; set; }

    /// <summary>Whether it disappears once it is cleared.</summary>
    [Field(18)] public bool IsOneTime { get; set; }

    [Field(19)] public bool? IsReviewRequest { get; set; }

    [Field(20)] public bool? CanAcquireTrophy { get; set; }

    [Field(21)] public bool? IsPlayEnding { get; set; }

    /// <summary>
    /// Three fields refer to HelpMaster, so each gives its reference a distinct name through As.
    /// </summary>
    [Field(22), RefersTo(typeof(HelpMaster), As = "DungeonEnteredHelpMaster")] public int? DungeonEnteredHelpId { get; set; }

    [Field(23), RefersTo(typeof(HelpMaster), As = "DungeonClearedHelpMaster")] public int? DungeonClearedHelpId { get; set; }

    /// <summary>Everybody, when there is no list.</summary>
    [Field(24), RefersTo(typeof(CharacterMaster))] public int[]? ApprovedCharacterIds { get; set; }

    [Field(25)] public BonusAbilityRankLotteryTable[]? BonusAbilityRankLotteryTables { get; set; }

    [Field(26)] public PlatformId[]? LeaderboardIds { get; set; }

    [Field(27)] public PlatformId[]? AchievementIds { get; set; }

    [Field(28)] public DungeonReward[]? DungeonRewards { get; set; }

    [Field(29)] public int? InitialLevel { get; set; }

    [Field(30), RefersTo(typeof(HelpMaster), As = "NewAdditionHelpMaster")] public int? NewAdditionHelpId { get; set; }

    /// <summary>
    /// The raw value, which may be null; read MaxContinueCount instead, which turns null into 0.
    /// </summary>
    [Field(31)] public int? MaxContinueCountInternal { get; set; }

    [Field(32)] public string? Memo { get; set; }

    /// <summary>What the player has achieved here; set each time the dungeons are listed, as are the next two.</summary>
    public Dictionary<DungeonAchievementType, bool>? Achievement { get; set; }

    /// <summary>
    /// Has no Field attribute, so it is not master data; it stays false until the dungeons are
    /// listed.
    /// </summary>
    public bool IsUnlocked { get; set; }

    public bool IsNew { get; set; }

    public bool IsNormal => DungeonType == DungeonType.Normal;

    public bool IsTutorial => DungeonType == DungeonType.Tutorial;

    public bool IsTimeAttack => DungeonType == DungeonType.TimeAttack;

    public bool IsPuzzle => DungeonType == DungeonType.Puzzle;

    public bool IsBossRush => DungeonType == DungeonType.BossRush;

    public int MaxContinueCount => MaxContinueCountInternal ?? 0;

    /// <summary>Draws the bonus ability of an item found on a floor.</summary>
    public BonusAbility? LotteryAbility(ItemMaster itemMaster, int floor, RandomBase random)
    {
        // Running total of the MaxFloor values so far, which is the last floor that the current
        // table covers.
        var lastFloor = 0;
        foreach (var table in BonusAbilityRankLotteryTables ?? [])
        {
            // MaxFloor is added up, so it acts as the number of floors a table spans, not as an
            // absolute floor. With values 5 and 10, the first table covers floors up to 5 and the
            // second floors 6 to 15. The order of the tables therefore matters.
            lastFloor += table.MaxFloor;
            // The first table that reaches the floor wins, and later ones are not looked at.
            if (floor <= lastFloor)
            {
                return MasterRepository.LotteryAbility(table.Items, itemMaster, random);
            }
        }

        // Reached when there are no tables or the floor lies beyond the last one, such as floor 16
        // in the example above; the item then gets no bonus ability.
        return null;
    }
}

namespace Pelvane.Gloamvale;

/// <summary>Which marks a dungeon has, and which of them the player has earned.</summary>
public sealed class DungeonAchievementReport(DungeonModel dungeonModel, DungeonMaster dungeonMaster, ItemModel itemModel)
{
    /// <summary>Above the bits of <see cref="SealType"/>, the record tells of two more deeds.</summary>
    private const SealType ExtendedBit = (SealType)(1 << 8);
    private const SealType RatedTimeAttackBit = (SealType)(1 << 9);

    public DungeonType DungeonType => dungeonMaster.DungeonType;

    /// <summary>What the player did without; nothing for dungeons that don't ask.</summary>
    public SealType? Sealed => Record & SealType.All;

    public bool IsSealCompleted => Sealed == SealType.All;

    public bool IsExtendedCompleted => (Record & ExtendedBit) > 0;

    public bool IsRatedTimeAttackCleared => (Record & RatedTimeAttackBit) > 0;

    /// <summary>Whether the dungeon has a mark more, for players who own a Champion's Helm.</summary>
    public bool IsExtended { get; } =
        dungeonMaster.DungeonType != DungeonType.Puzzle
        && (dungeonMaster.DungeonType != DungeonType.TimeAttack || (dungeonModel.GetSealed(dungeonMaster) & ExtendedBit) > 0)
        && itemModel.GetHeadgearItemsForAllCharacters().Any(HeadgearPersistentAbility.IsPutMortigolemInitially);

    public DungeonAchievementType[] BasicAchievementTypes => DungeonType switch
    {
        DungeonType.Puzzle or DungeonType.BossRush => [DungeonAchievementType.Clear],
        DungeonType.TimeAttack => [DungeonAchievementType.Clear, DungeonAchievementType.TargetTimeCleared],
        _ => [DungeonAchievementType.Clear, DungeonAchievementType.SpecialClear, DungeonAchievementType.SpecialClearFromCheckpoint],
    };

    public DungeonAchievementType[] AdditionalAchievementTypes =>
        DungeonType == DungeonType.TimeAttack ? [DungeonAchievementType.SpecialClear] : [];

    /// <summary>Whether there is nothing left to do here.</summary>
    public bool IsRainbow => dungeonMaster.Achievement is not null && IsSealCompleted && BasicAchievementTypes.All(IsAchieved);

    /// <summary>Each mark, earned or not.</summary>
    public IEnumerable<bool> Achievements => dungeonMaster.Achievement is null
        ? []
        :
        [
            .. BasicAchievementTypes.Select(IsAchieved),
            .. DungeonType == DungeonType.TimeAttack ? [IsRatedTimeAttackCleared] : Array.Empty<bool>(),
            .. IsExtended ? [IsExtendedCompleted] : Array.Empty<bool>(),
        ];

    private SealType? Record => dungeonModel.GetSealed(dungeonMaster);

    private bool IsAchieved(DungeonAchievementType type) => dungeonMaster.Achievement!.GetValueOrDefault(type);
}

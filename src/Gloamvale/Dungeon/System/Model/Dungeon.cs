using System.Reactive.Subjects;
using PvCommon.Randoms;

namespace InGame;

/// <summary>
/// The state of one run apart from its floor: its random source, its seed, its counters. Making one starts the items'
/// numbers anew, so only one run may be under way.
/// </summary>
public sealed partial class Dungeon
{
    private readonly DungeonMaster _master;
    private readonly BehaviorSubject<int> _floorNumber = new(1);

    /// <summary>A suspended run brings the saved state of its generator.</summary>
    public Dungeon(
        DungeonMaster master,
        CharacterMaster characterMaster,
        IEnumerable<ItemMaster> itemMasters,
        AliasMaster aliasMaster,
        int initialItemIdCounter,
        int floorGenerationRandomSeed,
        byte[]? gameLogicRandomState,
        ActionLimitInfo[]? actionLimitInfos,
        GuardianEvent[]? guardianEvents,
        bool isStartFromCheckpoint)
    {
        _master = master;
        CharacterMaster = characterMaster;
        InitialItemIdCounter = initialItemIdCounter;
        FloorGenerationRandomSeed = floorGenerationRandomSeed;
        IsStartFromCheckpoint = isStartFromCheckpoint;
        Random = new XorshiftRandom((ulong)~floorGenerationRandomSeed);
        if (gameLogicRandomState is not null)
        {
            Random.LoadState(gameLogicRandomState, 0);
        }

        // A generator of their own keeps the aliases the same after a resume.
        AliasMaker = new AliasMaker([.. itemMasters], aliasMaster, new XorshiftRandom((uint)floorGenerationRandomSeed));
        DungeonItemFactory.Initialize(initialItemIdCounter, AliasMaker);
        SquallEventManager = new SquallEventManager(FloorCount, actionLimitInfos);
        GuardianEventManager = new GuardianEventManager(guardianEvents);
        LapRecordsSeconds = IsTimeAttack ? new int[FloorCount] : null;
    }

    /// <summary>The only source of draws that decide the run.</summary>
    public RandomBase Random { get; }

    /// <summary>Every floor of the run grows from it.</summary>
    public int FloorGenerationRandomSeed { get; }

    public CharacterMaster CharacterMaster { get; }

    public AliasMaker AliasMaker { get; }

    public SquallEventManager SquallEventManager { get; }

    public GuardianEventManager GuardianEventManager { get; }

    /// <summary>Items with lower ids came from home.</summary>
    public int InitialItemIdCounter { get; }

    public bool IsStartFromCheckpoint { get; }

    public int DungeonTurnCount { get; private set; } = 1;

    public int FloorTurnCount { get; private set; } = 1;

    public int FloorNumber => _floorNumber.Value;

    public IObservable<int> ObserveFloorNumberChanged => _floorNumber;

    /// <summary>For each floor the run's seconds when it was left; only in a time attack.</summary>
    public int[]? LapRecordsSeconds { get; }

    public int Id => _master.Id;

    public string DungeonName => _master.DungeonName;

    public int FloorCount => _master.FloorCount;

    public int FirstFloorId => _master.FloorId;

    public int FloorId => CalcFloorId(FloorNumber);

    public bool IsTutorial => _master.IsTutorial;

    public bool IsTimeAttack => _master.IsTimeAttack;

    public bool IsPuzzle => _master.IsPuzzle;

    public bool IsBossRush => _master.IsBossRush;

    public bool IsBottomFloor => GetFloorType() == FloorType.Bottom;

    public bool? CanCaptureEnemy => _master.CanCaptureEnemy;

    public int MaxContinueCount => _master.MaxContinueCount;

    public int? EnteredHelpMasterId => _master.DungeonEnteredHelpId;

    public int? ClearedHelpMasterId => _master.DungeonClearedHelpId;

    public bool IsExcludeDungeonEscapeItemInFloorPlacement => IsTimeAttack || IsStartFromCheckpoint;

    public bool IsExcludeDungeonEscapeItemInEnemyDrop => IsTimeAttack;

    /// <summary>The categories of items whose kinds are known from the start.</summary>
    public ItemIdentificationType ItemIdentificationFlags => ItemIdentificationType.All & ~UnidentifiableTypes;

    private ItemIdentificationType UnidentifiableTypes => _master.UnidentifiableItemType switch
    {
        DungeonUnidentifiableItemType.Wand => ItemIdentificationType.Wand,
        DungeonUnidentifiableItemType.Wand_Potion => ItemIdentificationType.Wand | ItemIdentificationType.Potion,
        DungeonUnidentifiableItemType.Wand_Potion_Accessory =>
            ItemIdentificationType.Wand | ItemIdentificationType.Potion | ItemIdentificationType.Accessory,
        DungeonUnidentifiableItemType.Wand_Potion_Weapon_Shield =>
            ItemIdentificationType.Wand | ItemIdentificationType.Potion | ItemIdentificationType.Weapon | ItemIdentificationType.Shield,
        DungeonUnidentifiableItemType.Wand_Potion_Weapon_Shield_Accessory =>
            ItemIdentificationType.Wand | ItemIdentificationType.Potion | ItemIdentificationType.Weapon | ItemIdentificationType.Shield
            | ItemIdentificationType.Accessory,
        DungeonUnidentifiableItemType.Wand_Potion_Weapon_Shield_Accessory_Magic =>
            ItemIdentificationType.Wand | ItemIdentificationType.Potion | ItemIdentificationType.Weapon | ItemIdentificationType.Shield
            | ItemIdentificationType.Accessory | ItemIdentificationType.Magic,
        DungeonUnidentifiableItemType.Wand_Accessory => ItemIdentificationType.Wand | ItemIdentificationType.Accessory,
        _ => ItemIdentificationType.None,
    };

    public void SetFloorNumber(int floorNumber) => _floorNumber.OnNext(floorNumber);

    public void IncreaseTurnCount()
    {
        DungeonTurnCount++;
        FloorTurnCount++;
    }

    public void ResetFloorTurnCount() => FloorTurnCount = 1;

    public void ResetDungeonTurnCount() => DungeonTurnCount = 1;

    public int CalcFloorId(int floorNumber) => FirstFloorId + floorNumber - 1;

    public FloorType GetFloorType()
    {
        if (FloorNumber == FloorCount)
        {
            return FloorType.Bottom;
        }

        return IsBossRush || _master.BossFloor == FloorNumber + 1 ? FloorType.BeforeBoss : FloorType.Normal;
    }

    /// <summary>Whether the floor was drawn by hand.</summary>
    public bool IsFixedFloor(MasterGetter masterGetter) =>
        masterGetter.GetFloorSettingMasterOrDefault(FloorId).FixedFloorId is not null;

    /// <summary>Per ten thousand.</summary>
    public int CurseProbability(ItemCategoryType category) => category switch
    {
        ItemCategoryType.Weapon or ItemCategoryType.Shield => _master.WeaponAndShieldCurseProbability,
        ItemCategoryType.Accessory => _master.AccessoryCurseProbability,
        _ => 0,
    };

    /// <summary>Always draws from the run's own source, whatever generator is given.</summary>
    public DungeonItem CreateItem(ItemMaster itemMaster, RandomBase random, ItemIdentificationType flags) =>
        DungeonItemFactory.Create(itemMaster, _master, FloorNumber, Random, flags);

    public void SetLapRecordSeconds(int floorNumber, int seconds)
    {
        if (LapRecordsSeconds is { } laps && floorNumber >= 1)
        {
            laps[floorNumber - 1] = seconds;
        }
    }

    public TimeSpan? GetLapRecordSeconds(int floorNumber) =>
        LapRecordsSeconds is { } laps && floorNumber >= 1 ? TimeSpan.FromSeconds(laps[floorNumber - 1]) : null;
}

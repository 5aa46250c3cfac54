namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>What the dungeon's page is asked to play.</summary>
public sealed class DungeonGroupModel(GameModel game)
{
    public DungeonGroupModel(GameModel game, int dungeonMasterId, int characterMasterId, int selectedFloorNumber, int playerLevel)
        : this(game)
    {
        SetSelectedIds(dungeonMasterId, characterMasterId);
        SelectedFloorNumber = selectedFloorNumber;
        PlayerLevel = playerLevel;
    }

    public DungeonGroupModel(GameModel game, ExpeditionResult expeditionResult)
        : this(game)
    {
        Mode = ExecMode.Expedition;
        ExpeditionResult = expeditionResult;
    }

    public DungeonGroupModel(GameModel game, AdventureResult adventureResult)
        : this(game)
    {
        Mode = ExecMode.DungeonReplay;
        AdventureResult = adventureResult;
    }

    public enum ExecMode
    {
        /// <summary>A run: first one whose result waits, then a suspended one, else a new one.</summary>
        Dungeon = 0,
        DungeonReplay = 1,
        Expedition = 2,
        Opening = 3,
    }

    public GameModel Game => game;

    public MasterRepository Masters { get; } = game.Masters;

    public int SelectedDungeonMasterId { get; private set; }

    public int SelectedCharacterMasterId { get; private set; }

    public int SelectedFloorNumber { get; private init; } = 1;

    public int PlayerLevel { get; private init; } = 1;

    /// <summary>From what a new run grows; without it, from the time.</summary>
    public int? Seed { get; set; }

    public ExpeditionResult? ExpeditionResult { get; }

    /// <summary>The run that is shown again.</summary>
    public AdventureResult? AdventureResult { get; }

    public ExecMode Mode { get; private init; }

    public bool IsBoosting => game.HomeModel.IsBoosting.Item is true;

    public static DungeonGroupModel CreateModelForOpening(GameModel game) => new(game) { Mode = ExecMode.Opening };

    public DungeonGroupModel CreateModelForTutorial() => new(
        game,
        game.DungeonModel.FindTutorialDungeonMasterId() ?? throw new InvalidOperationException("The tables have no tutorial dungeon."),
        Masters.DungeonSettingMaster.TutorialCharacterMasterId,
        selectedFloorNumber: 1,
        playerLevel: 1);

    public DungeonPageModel GetDungeon() => new(this);

    public void SetSelectedIds(int dungeonMasterId, int characterMasterId) =>
        (SelectedDungeonMasterId, SelectedCharacterMasterId) = (dungeonMasterId, characterMasterId);
}

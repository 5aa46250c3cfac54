using InGame;
using Pelvane.Gloamvale.Development;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale;

/// <summary>
/// Makes what dialogs show, and hands each model the parts of the game that it needs: callers pass only what they know
/// themselves. Every dialog has its line here.
/// </summary>
public sealed class DialogModelFactory(GameModel game)
{
    public GameModel Game => game;

    public AchievementAnimationDialogModel CreateAchievementAnimation(
        IReadOnlyDictionary<DungeonAchievementType, bool> prevAchievement,
        IReadOnlyDictionary<DungeonAchievementType, bool> nowAchievement,
        DungeonType dungeonType) => new(prevAchievement, nowAchievement, dungeonType);

    public AchievementDetailDialogModel CreateAchievementDetail(
        IReadOnlyDictionary<DungeonAchievementType, bool>? achievement, DungeonAchievementReport report, DungeonType dungeonType) =>
        new(achievement, report, dungeonType);

    public AchievementExtendedDetailDialogModel CreateAchievementExtendedDetail(DungeonAchievementReport report) => new(report);

    public AdventureResultDetailDialogModel CreateAdventureResultDetail(AdventureResult result, bool protectButtonEnabled) =>
        new(game.Masters, result, game.DungeonModel, protectButtonEnabled);

    public AdventureResultDetailReplayDialogModel CreateAdventureResultDetailReplay(AdventureResult result) =>
        new(game.Masters, result, game.DungeonModel);

    public AdventureResultLapRecordDialogModel CreateAdventureResultLapRecord(AdventureResult adventureResult) => new(adventureResult);

    public AdventureResultLapRecordReplayDialogModel CreateAdventureResultLapRecordReplay(AdventureResult adventureResult) => new(adventureResult);

    /// <summary>The ranking of a dungeon, perhaps with the run that the player comes from.</summary>
    public AdventureResultSelectionDialogModel CreateAdventureResultSelection(int dungeonMasterId, AdventureResult? adventureResult) =>
        new(game.DungeonModel, dungeonMasterId, adventureResult, game.Masters);

    /// <summary>The history of all dungeons.</summary>
    public AdventureResultSelectionDialogModel CreateAdventureResultSelection() => new(game.DungeonModel, game.Masters);

    public CommonInputDialogModel CreateCommonInput(string titleText, string defaultText) => new(titleText, defaultText);

    public DebugDungeonDialogModel CreateDebugDungeon(MainSystem mainSystem, Dungeon dungeon) => new(mainSystem, dungeon);

    public DungeonCharacterStatusDialogModel CreateDungeonCharacterStatus(
        Player player, int elapsedTurns, int nextExp, PlayTimer playTimer, string actorPath) =>
        new(player, elapsedTurns, nextExp, playTimer, actorPath);

    public DungeonItemOperationDialogModel CreateDungeonItemOperation(
        Player player, DungeonItem item, bool isPutting, Func<FieldItemContentModel?> getFootItem) => new(player, item, isPutting, getFootItem);

    public DungeonItemOperationDialogModel CreateDungeonItemOperation(DungeonItemOperationMode mode, Player player, DungeonItem item) =>
        new(mode, player, item);

    /// <param name="items">What a lost run may still bring home.</param>
    public DungeonItemRetrievalDialogModel CreateDungeonItemRetrieval(Item[] items) => new(items);

    public DungeonItemSelectionDialogModel CreateDungeonItemSelection(
        Player player, bool isCrystal, float scrollPosition, bool isEnemyCaptuableDungeon, DungeonItem? formerItem = null) =>
        new(player, isCrystal, scrollPosition, isEnemyCaptuableDungeon, formerItem);

    public DungeonItemSelectionReplayDialogModel CreateDungeonItemSelectionReplay(Player player, DungeonItem? useItem, DungeonItem? footItem) =>
        new(player, useItem, footItem);

    public DungeonMenuDialogModel CreateDungeonMenu(bool isTutorial) => new(isTutorial);

    /// <param name="messages">Each message as its lines, in the order in which they are read.</param>
    public DungeonMessageHistoryDialogModel CreateDungeonMessageHistory(IEnumerable<string[]> messages) => new(messages);

    public DungeonSalvagedItemDialogModel CreateDungeonSalvagedItem(Item[] items, Func<Item, bool> isEquipped, bool isEquippedItemCursed) =>
        new(items, isEquipped, isEquippedItemCursed);

    public DungeonSettingDialogModel CreateDungeonSetting() => new(game.OptionModel);

    /// <param name="obtain">Puts the goods into the player's bag.</param>
    public DungeonShopDialogModel CreateDungeonShop(Action<RewardItem> obtain) => new(game.Masters, game.ProductModel, obtain);

    public DungeonTargetItemSelectionDialogModel CreateDungeonTargetItemSelection(
        DungeonItemOperationMode mode, IEnumerable<DungeonItem> items, Func<DungeonItem, bool>? isEquipped = null) => new(mode, items, isEquipped);

    public DungeonTipsDialogModel CreateDungeonTips(TipsMaster master, bool isSuppressible = false, bool isCancellable = false) =>
        new(master, isSuppressible, isCancellable);

    public DungeonTrapOperationDialogModel CreateDungeonTrapOperation(Trap trap) => new(trap);

    public EnemyCaptureDialogModel CreateEnemyCapture(bool isTamed, Enemy enemy) => new(isTamed, enemy);

    public ErrorDialogModel CreateError(string title, string description, string closeBtnLabel) => new(title, description, closeBtnLabel);

    public ExpeditionResultDialogModel CreateExpeditionResult(Item rewardItem, ResultType resultType) => new(rewardItem, resultType);

    public ImageDialogModel CreateImage(string description, int imageId, int scale) => new(description, imageId, scale);

    /// <param name="type">The part of the collection.</param>
    /// <param name="dungeonAchievementRecorder">Has what the player has met in this run, if there is one.</param>
    public GallerySelectionDialogModel CreateGallerySelection(GalleryMasterType type, DungeonAchievementRecorder? dungeonAchievementRecorder) =>
        new(type, dungeonAchievementRecorder, game.GalleryModel, game.Masters);

    public OneTimeGiftItemDialogModel CreateOneTimeGiftItem(GiftMaster gift) => new(game.Masters, gift);

    public SoundSettingDialogModel CreateSoundSetting() => new(game.OptionModel);
}

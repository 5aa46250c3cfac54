using InGame;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the windows that a run opens.</summary>
public static class DungeonDialogModels
{
    extension(DialogModelFactory factory)
    {
        public CreditTitleDialogModel CreateCreditTitle(bool isAutomaticOnly) => new(isAutomaticOnly, factory.Game.HomeModel.IsDay);

        public DungeonCharacterStatusDialogModel CreateDungeonCharacterStatus(
            Player player, int elapsedTurns, int nextExp, PlayTimer playTimer, string actorPath) =>
            new(player, elapsedTurns, nextExp, playTimer, actorPath);

        public DungeonItemOperationDialogModel CreateDungeonItemOperation(
            Player player, DungeonItem item, bool isPutting, Func<FieldItemContentModel?> getFootItem) => new(player, item, isPutting, getFootItem);

        public DungeonItemOperationDialogModel CreateDungeonItemOperation(DungeonItemOperationMode mode, Player player, DungeonItem item) =>
            new(mode, player, item);

        public DungeonItemSelectionDialogModel CreateDungeonItemSelection(
            Player player, bool isCrystal, float scrollPosition, bool isEnemyCaptuableDungeon, DungeonItem? formerItem = null) =>
            new(player, isCrystal, scrollPosition, isEnemyCaptuableDungeon, formerItem);

        public DungeonItemSelectionReplayDialogModel CreateDungeonItemSelectionReplay(Player player, DungeonItem? useItem, DungeonItem? footItem) =>
            new(player, useItem, footItem);

        public DungeonMenuDialogModel CreateDungeonMenu(bool isTutorial) => new(isTutorial);

        /// <param name="messages">Each message as its lines, in the order in which they are read.</param>
        public DungeonMessageHistoryDialogModel CreateDungeonMessageHistory(IEnumerable<string[]> messages) => new(messages);

        public DungeonSettingDialogModel CreateDungeonSetting() => new(factory.Game.OptionModel);

        /// <param name="obtain">Puts the goods into the player's bag.</param>
        public DungeonShopDialogModel CreateDungeonShop(Action<RewardItem> obtain) => new(factory.Game.Masters, factory.Game.ProductModel, obtain);

        public DungeonTargetItemSelectionDialogModel CreateDungeonTargetItemSelection(
            DungeonItemOperationMode mode, IEnumerable<DungeonItem> items, Func<DungeonItem, bool>? isEquipped = null) => new(mode, items, isEquipped);

        public DungeonTrapOperationDialogModel CreateDungeonTrapOperation(Trap trap) => new(trap);

        public EnemyCaptureDialogModel CreateEnemyCapture(bool isTamed, Enemy enemy) => new(isTamed, enemy);

        public ExpeditionResultDialogModel CreateExpeditionResult(Item rewardItem, ResultType resultType) => new(rewardItem, resultType);

        /// <param name="index">The page that is open at first.</param>
        /// <param name="contentModels">The monsters through which the player can leaf.</param>
        public EnemyGalleryDetailDialogModel CreateEnemyGalleryDetail(int index, IReadOnlyList<EnemyGallerySelectionContentModel> contentModels) =>
            new(index, contentModels);

        /// <param name="index">The page that is open at first.</param>
        /// <param name="contentModels">The things through which the player can leaf.</param>
        public ItemGalleryDetailDialogModel CreateItemGalleryDetail(int index, IReadOnlyList<ItemGallerySelectionContentModel> contentModels) =>
            new(index, contentModels);

        /// <param name="type">The part of the collection.</param>
        /// <param name="dungeonAchievementRecorder">Has what the player has met in this run, if there is one.</param>
        public GallerySelectionDialogModel CreateGallerySelection(GalleryMasterType type, DungeonAchievementRecorder? dungeonAchievementRecorder) =>
            new(type, dungeonAchievementRecorder, factory.Game.GalleryModel, factory.Game.Masters);

        public OneTimeGiftItemDialogModel CreateOneTimeGiftItem(GiftMaster gift) => new(factory.Game.Masters, gift);
    }
}

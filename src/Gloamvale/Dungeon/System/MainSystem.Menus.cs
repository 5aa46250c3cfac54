using System.Collections;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <content>The bag and the menu, in which the player chooses what to do. No turn passes before he has.</content>
public sealed partial class MainSystem
{
    private IEnumerator OnClickItemButtonIterator(bool isCrystal, CancellationToken ct)
    {
        if (_gameState != GameState.WaitInput)
        {
            yield break;
        }

        this.Play(SoundEffects.PlayerDisplayItemWindow);
        ChangeGameState(GameState.DisplayItemWindow);
        var scrollPosition = 1f;
        DungeonItem? item = null;
        while (!ct.IsCancellationRequested)
        {
            var selection = Choose<DungeonItemSelectionDialogResult>(
                DialogModelFactory.CreateDungeonItemSelection(Player, isCrystal, scrollPosition, CanCaptureEnemyDungeon, item));
            yield return selection;
            var result = selection.Result;
            switch (result.Type)
            {
                case DungeonItemSelectionDialogResult.ResultType.Close:
                    ChangeGameState(GameState.WaitInput);
                    yield break;
                case DungeonItemSelectionDialogResult.ResultType.ShowFoot:
                    ChangeGameState(GameState.WaitInput);
                    yield return ShowFootCommandWindow(static _ => { }, ct);
                    yield break;
                case DungeonItemSelectionDialogResult.ResultType.DungeonShop:
                    yield return ShowDialog(DialogModelFactory.CreateDungeonShop(ObtainFromShop));
                    continue;
            }

            // Whoever steps back finds the bag as he left it.
            (isCrystal, scrollPosition, item) = (result.SelectedCrystalTab, result.ScrollPosition, result.SelectedItem!);
            var operation = Choose<ItemActionType>(
                DialogModelFactory.CreateDungeonItemOperation(Player, item, isPutting: false, () => FindFieldItem(Player.Loc)));
            yield return operation;
            if (operation.Result != ItemActionType.Close)
            {
                ExecutePlayerItemAction(operation.Result, item);
                yield break;
            }
        }
    }

    /// <summary>Saves the run at once, since the goods are paid for.</summary>
    internal void ObtainFromShop(RewardItem goods)
    {
        AddPlayerItem(DungeonItemFactory.Create(goods.ItemMaster!, null, Random, ItemIdentificationType.All));

        // The snapshot holds the bag in its present order, which the next record must not sort again.
        ReplayManager.Restore(itemSorted: false);
        SaveSnapshot();
        _model.ProductModel.SettlePayment();
    }

    private void ExecutePlayerItemAction(ItemActionType actionType, DungeonItem item)
    {
        switch (actionType)
        {
            case ItemActionType.Use:
                ExecutePlayerUseItem(item, targetItemInReplay: null);
                break;
            case ItemActionType.Throw:
                ExecutePlayerThrowItem(item, isHitFeedInReplay: false);
                break;
            case ItemActionType.Put:
                ExecutePlayerPutItem(item);
                break;
            case ItemActionType.Exchange:
                ExecutePlayerSwapItem(item, FindFieldItem(Player.Loc)!);
                break;
            case ItemActionType.Identify:
                ExecutePlayerIdentifyItem(GetIdentifyScroll(), item, footFieldItem: null, isFromIdentifyCommand: true);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(actionType), actionType, "The bag doesn't offer this.");
        }
    }

    private DungeonItem GetIdentifyScroll() =>
        Player.FindItem(SkillType.IdentifyItem) ?? throw new InvalidOperationException("所持アイテムに鑑定の巻物がありません");

    private IEnumerator ShowOtherMenuDialogIterator(CancellationToken ct)
    {
        if (_gameState != GameState.WaitInput)
        {
            yield break;
        }

        ChangeGameState(GameState.DisplayDialog);
        var menu = Choose<DungeonMenuDialogResult>(DialogModelFactory.CreateDungeonMenu(IsTutorialDungeon));
        yield return menu;
        switch (menu.Result?.Type)
        {
            case DungeonMenuType.ShowFoot:
                var wasExecuted = false;
                yield return ShowFootCommandWindow(value => wasExecuted = value, ct);
                if (wasExecuted)
                {
                    yield break;
                }

                break;
            case DungeonMenuType.ShowStatus:
                yield return ShowDialog(CreateStatus());
                break;
            case DungeonMenuType.ShowMessageHistory:
                yield return ShowDialog(DialogModelFactory.CreateDungeonMessageHistory(_messageManager.Messages.Reverse()));
                break;
            case DungeonMenuType.ShowSettings:
                yield return ShowDialog(DialogModelFactory.CreateDungeonSetting());
                break;
            case DungeonMenuType.ShowEnemyGallery:
                yield return ShowGallery(GalleryMasterType.Enemy);
                break;
            case DungeonMenuType.ShowItemGallery:
                yield return ShowGallery(GalleryMasterType.Item);
                break;
            case DungeonMenuType.ShowEquipmentGallery:
                yield return ShowGallery(GalleryMasterType.Equipment);
                break;
            case DungeonMenuType.ShowDungeonInterruption:
                var isLeaving = Ask(TermDefinition.DungeonPage.ConfirmInterruption);
                yield return isLeaving;
                if (isLeaving.Result)
                {
                    QuitDungeon(isSaveInterruptionData: true);
                    yield break;
                }

                break;
            case DungeonMenuType.ShowDungeonGiveUp:
                var isGivingUp = ConfirmGiveUp();
                yield return isGivingUp;
                if (isGivingUp.Result)
                {
                    GiveUpDungeon();
                    yield break;
                }

                break;
        }

        ChangeGameState(GameState.WaitInput);
    }

    private Task ShowGallery(GalleryMasterType type) => ShowDialog(DialogModelFactory.CreateGallerySelection(type, _dungeonAchievementRecorder));

    private DungeonCharacterStatusDialogModel CreateStatus()
    {
        var expTable = MasterGetter.PlayerExpTable;
        var nextExp = Player.LevelValue < expTable.PlayerMaxLevel ? expTable.GetExpRequipedToLevel(Player.LevelValue + 1) - Player.Exp : 0;
        return DialogModelFactory.CreateDungeonCharacterStatus(
            Player, _dungeon.DungeonTurnCount - 1, nextExp, _playTimer, _dungeon.CharacterMaster.Actor.GetPortraitPath(Masters.DramaSettingMaster));
    }

    /// <summary>Asks twice where there is something to lose.</summary>
    private async Task<bool> ConfirmGiveUp() => IsPuzzleDungeon
        ? await Ask(TermDefinition.DungeonPage.ConfirmGiveUpPuzzle)
        : await Ask(IsBossRushDungeon ? TermDefinition.DungeonPage.ConfirmGiveUpBossRush : TermDefinition.DungeonPage.ConfirmGiveUp, costlyAnswer: true)
            && await Ask(TermDefinition.DungeonPage.ConfirmGiveUpAgain, costlyAnswer: true);
}

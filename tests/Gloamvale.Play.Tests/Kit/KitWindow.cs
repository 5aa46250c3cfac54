using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>One kind of window with something to show.</summary>
public sealed record KitWindow(string Name, Func<object> CreateModel)
{
    internal static KitWindow[] CreateAll(KitGame game)
    {
        var (dialogs, masters) = (game.Dialogs, game.Model.Masters);
        var ring = game.Player.Items.First(static item => item.IsAccessory);
        var meat = DungeonItemFactory.CreateWithValue(masters.Items.First(static item => item.Type == ItemCategoryType.Feed), 0, null, ItemIdentificationType.All);
        return
        [
            new("Message", static () => new CommonDialogModel(TermDefinition.Common.Error, TermDefinition.Common.SaveDataDamegedDesciption, CommonDialogMode.Ok)),
            new("Question", static () => new CommonDialogModel("", TermDefinition.Common.ConfirmExitApplicationMessage, CommonDialogMode.OkCancel)),
            new("Error", () => dialogs.CreateError(TermDefinition.Common.Error, string.Join("\n\n", masters.Tipss.Select(static tips => tips.Description)), TermDefinition.Common.GoBackTitle)),
            new("Tips", () => dialogs.CreateDungeonTips(masters.Tipss.First(), isSuppressible: true, isCancellable: true)),
            new("Victory", () => dialogs.CreateAdventureResultDetail(game.Results[0], protectButtonEnabled: true)),
            new("Defeat", () => dialogs.CreateAdventureResultDetail(game.Results[1], protectButtonEnabled: true)),
            new("New marks", () => dialogs.CreateAchievementAnimation(
                new Dictionary<DungeonAchievementType, bool> { [DungeonAchievementType.Clear] = true, [DungeonAchievementType.SpecialClear] = false, [DungeonAchievementType.SpecialClearFromCheckpoint] = false },
                new Dictionary<DungeonAchievementType, bool> { [DungeonAchievementType.Clear] = true, [DungeonAchievementType.SpecialClear] = true, [DungeonAchievementType.SpecialClearFromCheckpoint] = false },
                DungeonType.Normal)),
            new("Marks", () => dialogs.CreateAchievementExtendedDetail(new DungeonAchievementReport(game.Model.DungeonModel, game.Results[0].DungeonMaster!, game.Model.ItemModel))),
            new("Floor times", () => dialogs.CreateAdventureResultLapRecord(game.Results[1])),
            new("Ranking", () => dialogs.CreateAdventureResultSelection(game.Results[0].DungeonMasterId, game.Results[0])),
            new("History", () => dialogs.CreateAdventureResultSelection()),
            .. MenuWindows.Create(game),
            .. TitleWindows.Create(game),
            .. DevelopmentWindows.Create(game),
            .. VillageWindows.Create(game),
            new("Bag", () => dialogs.CreateDungeonItemSelection(game.Player, false, 1, isEnemyCaptuableDungeon: true)),
            new("Crystals", () => dialogs.CreateDungeonItemSelection(game.Player, isCrystal: true, 1, isEnemyCaptuableDungeon: true)),
            new("Sword", () => dialogs.CreateDungeonItemOperation(game.Player, game.Player.Items[1], isPutting: false, static () => null)),
            new("Meat", () => dialogs.CreateDungeonItemOperation(game.Player, meat, isPutting: false, static () => null)),
            new("Ring underfoot", () => dialogs.CreateDungeonItemOperation(game.Player, ring, isPutting: true, () => new FieldItemContentModel(ring, new Loc(1, 1)))),
            new("Crystal target", () => dialogs.CreateDungeonItemOperation(DungeonItemOperationMode.RedrawBonusAbility, game.Player, game.Player.Items[0])),
            new("Items to swap", () => dialogs.CreateDungeonTargetItemSelection(DungeonItemOperationMode.Normal, game.Player.Items, game.Player.IsEquipItem)),
            new("Trap", () => dialogs.CreateDungeonTrapOperation(new Trap(masters.Traps.First()))),
            new("Bag in a replay", () => dialogs.CreateDungeonItemSelectionReplay(game.Player, game.Player.Items[2], game.Player.Items[5])),
            new("Tamed", () => dialogs.CreateEnemyCapture(isTamed: true, game.Enemy)),
            new("Salvage", () => dialogs.CreateDungeonItemRetrieval(game.Salvaged[..2])),
            new("Brought home", () => dialogs.CreateDungeonSalvagedItem(game.Salvaged, static item => item.Id < 3, isEquippedItemCursed: true)),
            new("Gift", () => dialogs.CreateOneTimeGiftItem(masters.Gifts.MaxBy(static gift => gift.Items.Length)!)),
            new("Expedition", () => dialogs.CreateExpeditionResult(game.Salvaged[0], ResultType.Special)),
            .. ShopWindows.Create(game),
            .. DepartureWindows.Create(game),
            new("Trophy", () => dialogs.CreateImage(TermDefinition.ImageDialog.TitleTrophy, 1, 1)),
            new("Text", () => dialogs.CreateCommonInput(TermDefinition.Common.Name, "Wren")),
            new("Menu", () => dialogs.CreateDungeonMenu(isTutorial: false)),
            new("Status", () => dialogs.CreateDungeonCharacterStatus(game.Player, 1234, 56, new PlayTimer(3590), masters.Characters.First().Actor.GetPortraitPath(masters.DramaSettingMaster))),
            new("Messages", () => dialogs.CreateDungeonMessageHistory(Enumerable.Repeat(masters.Tipss, 5).SelectMany(static tips => tips).Select(static tips => tips.Description.Split('\n')))),
            new("Monsters", () => dialogs.CreateGallerySelection(GalleryMasterType.Enemy, game.Deeds)),
            new("Equipment", () => dialogs.CreateGallerySelection(GalleryMasterType.Equipment, game.Deeds)),
            new("Settings", () => dialogs.CreateDungeonSetting()),
            new("Volume", () => dialogs.CreateSoundSetting()),
            new("Meat shop", () => dialogs.CreateDungeonShop(static _ => { })),
        ];
    }
}

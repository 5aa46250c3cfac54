using Pelvane.Gloamvale.Pages.Dungeon;
using PvCommon.UI.Controls;

namespace InGame;

/// <content>Windows that open over a run. They close with its page.</content>
public sealed partial class MainSystem
{
    private DialogModelFactory DialogModelFactory => field ??= this.RequireDataBagValue<DialogModelFactory>();

    internal Task ShowDialog(object model) => this.GetDialogGroup().ShowAsync(model, NavigationToken);

    /// <summary>Ends as soon as the player has chosen. What comes next needn't wait until the window has faded.</summary>
    internal Task<T?> Choose<T>(object model) => this.GetDialogGroup().ShowAsync<T>(model, NavigationToken, millisecondsDelay: 0);

    internal Task ShowText(string text) => this.GetDialogGroup().ShowAsync(text, alignment: Alignment.UpperLeft);

    /// <summary>True for the positive answer.</summary>
    internal Task<bool> Ask(string text, IEnumerable<string>? buttonLabels = null, bool? costlyAnswer = null) => this.GetDialogGroup().ShowAsync<bool>(
        new CommonDialogModel("", text, CommonDialogMode.OkCancel, buttonLabels) { CostlyAnswer = costlyAnswer }, CancellationToken.None, CancellationToken.None);

    internal Task ShowGallery(GalleryMasterType type) => ShowDialog(DialogModelFactory.CreateGallerySelection(type, _dungeonAchievementRecorder));

    internal DungeonCharacterStatusDialogModel CreateStatus()
    {
        var expTable = MasterGetter.PlayerExpTable;
        var nextExp = Player.LevelValue < expTable.PlayerMaxLevel ? expTable.GetExpRequipedToLevel(Player.LevelValue + 1) - Player.Exp : 0;
        return DialogModelFactory.CreateDungeonCharacterStatus(
            Player, _dungeon.DungeonTurnCount - 1, nextExp, _playTimer, _dungeon.CharacterMaster.Actor.GetPortraitPath(Masters.DramaSettingMaster));
    }
}

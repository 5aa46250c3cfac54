using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>What the player wants of the bag. The default closes it.</summary>
/// <param name="Type">What was chosen.</param>
/// <param name="SelectedItem">The chosen item.</param>
/// <param name="ScrollPosition">Where the list stood, so that it can stand there again.</param>
/// <param name="SelectedCrystalTab">Whether the item is a crystal of the other tab.</param>
public readonly record struct DungeonItemSelectionDialogResult(
    DungeonItemSelectionDialogResult.ResultType Type, DungeonItem? SelectedItem = null, float ScrollPosition = 0, bool SelectedCrystalTab = false)
{
    public enum ResultType
    {
        Close = 0,
        SelectItem = 1,
        ShowFoot = 2,
        DungeonShop = 3,
    }

    public static DungeonItemSelectionDialogResult CreateClose() => new(ResultType.Close);

    public static DungeonItemSelectionDialogResult CreateSelectItem(DungeonItem item, bool selectedCrystalTab, ScrollView scrollRect) =>
        new(ResultType.SelectItem, item, scrollRect.VerticalNormalizedPosition, selectedCrystalTab);

    public static DungeonItemSelectionDialogResult CreateShowFoot() => new(ResultType.ShowFoot);

    public static DungeonItemSelectionDialogResult CreateDungeonShop() => new(ResultType.DungeonShop);
}

using InGame;
using PvCommon.Common;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>The bag and the monster crystals. Every choice closes the window; the run goes on from there.</summary>
public sealed class DungeonItemSelectionDialog : ResultDialogBase<DungeonItemSelectionDialogModel, DungeonItemSelectionDialogResult>
{
    public DungeonItemSelectionDialog(DialogFrame frame)
    {
        Show(() => Model.IsCrystal ? TermDefinition.Common.MonsterCrystal : TermDefinition.DungeonItemSelectionDialog.Title, title => frame.Title = title);

        var tabs = frame.AddTabs();
        var items = tabs.Add(TermDefinition.Common.Item, GamePad.DPadButtonType.Left, () => Model.ShowTab(isCrystal: false));
        var crystals = tabs.Add(TermDefinition.Common.Crystal, GamePad.DPadButtonType.Right, () => Model.ShowTab(isCrystal: true));
        Show(() => Model.ItemCount, count => items.Label = FormatTab(TermDefinition.Common.Item, count));
        Show(() => Model.CrystalCount, count => crystals.Label = FormatTab(TermDefinition.Common.Crystal, count));
        Show(() => Model.IsCrystal, isCrystal => (isCrystal ? crystals : items).IsOn = true);

        var list = frame.AddList(static row => new DungeonItemSelectionContent(row), static row => new DungeonCrystalSelectionContent(row));
        Show(() => Model.ContentModels, rows =>
        {
            list.FirstModel = Model.FormerRow;
            list.View.DataContext = rows;
        });
        Show(() => Model.ContentModels is [] ? TermDefinition.Common.NoItemsFoundMessage : "", list.Placeholder);
        Show(() => Model.ScrollPosition, list.ScrollTo);
        list.View.SubscribeResult<DungeonItem>(item =>
            Close(DungeonItemSelectionDialogResult.CreateSelectItem(item, Model.IsCrystal, list.ScrollView)));

        var commands = frame.AddButtonRow();
        var underFoot = commands.Add(TermDefinition.DungeonItemSelectionDialog.UnderFoot, GamePad.ButtonType.Y, () => Close(DungeonItemSelectionDialogResult.CreateShowFoot()));
        var sort = commands.Add(TermDefinition.DungeonItemSelectionDialog.SortItems, GamePad.ButtonType.X, () => Model.SortItems());
        var others = frame.AddButtonRow();
        var meat = others.Add(TermDefinition.DungeonShopDialog.Title, GamePad.ButtonType.RB, () => FireAndForget(OpenShopAsync()));
        Show(() => Model.IsEnemyCaptuableDungeon, isShown => meat.IsVisible = isShown);
        others.AddClose(() => Close(DungeonItemSelectionDialogResult.CreateClose()), look: ButtonLook.Golden);

        // Each has its key. Left and right stay free for the tabs.
        underFoot.UIButton.IsNavigable = sort.UIButton.IsNavigable = meat.UIButton.IsNavigable = false;
    }

    private static string FormatTab(string name, Fraction<int> count) => $"{name}\n<size=24>({count.Format()})</size>";

    private async Task OpenShopAsync()
    {
        if (Model.IsItemFull)
        {
            await Group.RefuseAsync(TermDefinition.ShopDialog.BaggageIsFull);
        }
        else
        {
            Close(DungeonItemSelectionDialogResult.CreateDungeonShop());
        }
    }
}

/*
 * Fills the window from its model and turns a button press into a HomeItemOperationResultType.
 * Nothing is moved, sold or equipped here: the caller that awaits the answer does that. Captions
 * and visibility that depend on the item are set through Show, which pairs a reading of the model
 * with the control it fills.
 */
using PvCommon.Audio;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Shows an item at home and answers with what the player wants to do with it.</summary>
public sealed class HomeItemOperationDialog : ResultDialogBase<HomeItemOperationDialogModel, HomeItemOperationResultType>, IOpeningSound
{
    public HomeItemOperationDialog(DialogFrame frame)
    {
        var thumbnail = frame.AddThumbnail();
        Show(() => new ItemThumbnailContentModel(Model.Item, Model.IsEquipped), model => thumbnail.DataContext = model);
        Show(() => Model.Item.GetDisplayName(), name => frame.Title = name);
        Show(() => Model.Item.KnownItemMaster.Description, frame.AddText(alignment: Alignment.UpperCenter));
        var effects = frame.AddBox();
        // An empty comparison hides the parent of the box, not just its text.
        Show(() => Model.ComparisonText, text => (effects.Content, effects.Object.Parent!.ActiveSelf) = (text, text.Length > 0));

        // Created without a caption, because the same button puts on and takes off; both answer
        // with Equip, and the caption follows IsEquipped.
        var equip = frame.AddButton("", GamePad.ButtonType.X, () => Close(HomeItemOperationResultType.Equip));
        Show(() => Model.IsEquipped ? TermDefinition.Common.RemoveEquipment : TermDefinition.Common.Equipment, label => equip.Label = label);
        var others = frame.AddButtonRow();
        others.Add(TermDefinition.Common.Sell, GamePad.ButtonType.Y, Sell);
        var move = others.Add("", GamePad.ButtonType.RB, () => Close(HomeItemOperationResultType.Move));
        Show(
            () => Model.SelectionType == ItemStorageType.Baggage ? TermDefinition.HomeItemSelectionDialog.MoveToStorehouse : TermDefinition.HomeItemSelectionDialog.MoveToBaggage,
            label => move.Label = label);
        frame.AddCloseButton(Close);
        // The golden look goes to the main action: equipping where that is possible, otherwise
        // moving. An item opened from the storehouse comes with CanEquip false, so its move button
        // is golden.
        Show(() => Model.CanEquip, canEquip =>
        {
            equip.IsVisible = canEquip;
            (canEquip ? equip : move).SetLook(ButtonLook.Golden);
        });
    }

    IPlayList? IOpeningSound.OpeningSound => null;

    /// <summary>
    /// An item that can't be sold is refused with a message while this window stays open, so the
    /// player can still choose something else. The message isn't awaited, as the button's handler
    /// is synchronous.
    /// </summary>
    private void Sell()
    {
        if (Model.Item.KnownItemMaster is { IsDisableSale: true } master)
        {
            FireAndForget(Group.ShowAsync(string.Format(TermDefinition.HomeItemOperationDialog.CannotSellFormat, master.Name)));
        }
        else
        {
            Close(HomeItemOperationResultType.Sell);
        }
    }
}

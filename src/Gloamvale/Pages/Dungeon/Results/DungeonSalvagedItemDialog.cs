/*
 * Lists the items that came home from a run, with the worn ones marked in their rows, and adds a
 * note on cursed equipment that is active only when the model reports such an item.
 */
namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Lists what came home from a run.</summary>
public sealed class DungeonSalvagedItemDialog : DialogBase<DungeonSalvagedItemDialogModel>
{
    public DungeonSalvagedItemDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.DungeonPage.SalvagedItems;
        var list = frame.AddItems(static row => new DungeonSalvagedItemContent(row));
        Show(() => Model.ContentModels, items => list.DataContext = items);
        var note = frame.AddHeading(TermDefinition.DungeonPage.RemoveEquipmentStateOfCursedItems).Object;
        Show(() => Model.IsEquippedItemCursed, isShown => note.ActiveSelf = isShown);
        frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }
}

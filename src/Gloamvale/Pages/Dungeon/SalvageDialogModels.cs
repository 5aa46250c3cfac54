using Pelvane.Gloamvale.Pages.Dungeon;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the windows on what a run brings home.</summary>
public static class SalvageDialogModels
{
    extension(DialogModelFactory factory)
    {
        /// <param name="items">What a lost run may still bring home.</param>
        public DungeonItemRetrievalDialogModel CreateDungeonItemRetrieval(Item[] items) => new(items);

        public DungeonSalvagedItemDialogModel CreateDungeonSalvagedItem(Item[] items, Func<Item, bool> isEquipped, bool isEquippedItemCursed) =>
            new(items, isEquipped, isEquippedItemCursed);
    }
}

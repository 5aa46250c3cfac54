namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Makes the models of the windows on what the player keeps at home.</summary>
public static class HomeItemDialogModels
{
    extension(DialogModelFactory factory)
    {
        /// <param name="type">The tab that is shown first.</param>
        /// <param name="selectedCharacterMasterId">Whose bag it is; without one, that of the character who was chosen last.</param>
        public HomeItemSelectionDialogModel CreateHomeItemSelection(ItemStorageType type, int? selectedCharacterMasterId = null) =>
            new(factory.Game.ItemModel, factory.Game.CharacterModel, type, selectedCharacterMasterId);

        public HomeItemOperationDialogModel CreateHomeItemOperation(Item item, bool canEquip, bool isEquipped, ItemStorageType selectionType) =>
            new(factory.Game.ItemModel, item, canEquip, isEquipped, selectionType);

        public HomeItemSellingDialogModel CreateHomeItemSelling(IReadOnlyList<Item> items) => new(factory.Game.ItemModel, items);

        public HomeFeedItemSellingDialogModel CreateHomeFeedItemSelling(IEnumerable<Item> items) => new(items);
    }
}

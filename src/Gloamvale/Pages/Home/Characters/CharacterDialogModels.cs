namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Makes the models of the windows on characters and their headgear.</summary>
public static class CharacterDialogModels
{
    extension(DialogModelFactory factory)
    {
        /// <param name="dungeonMasterId">May admit only some characters.</param>
        /// <param name="baseCharacterMasterId">Who goes at present.</param>
        /// <param name="selectedCharacterMasterId">Who is shown first, if it is somebody else.</param>
        public CharacterSelectionDialogModel CreateCharacterSelection(int? dungeonMasterId, int baseCharacterMasterId, int? selectedCharacterMasterId = null) =>
            new(factory.Game.Masters, factory.Game.CharacterModel, factory.Game.ItemModel, dungeonMasterId, baseCharacterMasterId, selectedCharacterMasterId);

        public HeadgearSelectionDialogModel CreateHeadgearSelection(int selectedCharacterMasterId) => new(factory.Game.ItemModel, selectedCharacterMasterId);

        public HeadgearDetailDialogModel CreateHeadgearDetail(ItemMaster itemMaster, int characterMasterId) =>
            new(factory.Game.Masters, itemMaster, characterMasterId);
    }
}

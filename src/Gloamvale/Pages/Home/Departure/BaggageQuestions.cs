using Terms = Pelvane.Gloamvale.TermDefinition.DungeonConfirmationDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>What a player is asked who carries more than a dungeon admits.</summary>
internal static class BaggageQuestions
{
    extension(DialogGroup? dialogs)
    {
        /// <summary>Offers to send the whole bag to the storehouse.</summary>
        /// <param name="moveAll">Does so, and tells whether everything has found room.</param>
        /// <returns>Where the player goes next; null for staying.</returns>
        public async Task<SelectDungeonNavigationType?> OfferStorehouseAsync(Func<bool> moveAll)
        {
            if (!await dialogs.ShowAsync(
                Terms.SendToStorehouseConfirmMessage, CommonDialogMode.OkCancel, buttonLabels: [TermDefinition.Common.Close, Terms.SendToStorehouse]))
            {
                return null;
            }

            if (!moveAll())
            {
                return await dialogs.OfferSortingAsync();
            }

            await dialogs.ShowAsync(Terms.SendToStorehouseFinishedMessage);
            return SelectDungeonNavigationType.GoForward;
        }

        /// <summary>Says that the bag holds too much, and offers to open it.</summary>
        /// <returns>Where the player goes next; null for staying.</returns>
        public async Task<SelectDungeonNavigationType?> OfferSortingAsync() =>
            await dialogs.ShowAsync(Terms.OwnItemsOverCapacityErrorMessage, CommonDialogMode.OkCancel, buttonLabels: [TermDefinition.Common.Close, Terms.SortItems])
                ? SelectDungeonNavigationType.MyBag
                : null;
    }
}

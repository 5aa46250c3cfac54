/*
 * Leads the player through windows from the choice of a dungeon to the departure.
 * ShowDungeonSelectionDialogAsync is a loop whose state is the chosen dungeon and the wished
 * character: each answer changes one of them or opens a side window, and then the confirmation or
 * the list comes up again. Going forward hands the run's parameters over through
 * _dungeonButtonClicked. CharacterSelectionAsync also serves the village itself, where no dungeon
 * restricts the choice.
 */
namespace Pelvane.Gloamvale.Pages.Home;

/// <content>The way to a dungeon, and who goes.</content>
public partial class HomeViewBase
{
    protected async Task ShowDungeonSelectionDialogAsync(HomePageModel model, CancellationToken ct)
    {
        // Who is chosen on the way goes on this run only; the run's end makes them the one at home.
        var chosenId = model.LatestSelectedCharacterMaster.Id;
        DungeonMaster? dungeon = null;
        while (!ct.IsCancellationRequested)
        {
            // Asks only while no dungeon is chosen; otherwise the loop goes straight back to the
            // confirmation.
            dungeon ??= await ShowAsync<DungeonMaster>(this.Dialogs.CreateDungeonSelection(), ct);
            if (dungeon is null)
            {
                return;
            }

            // The substitute isn't written to chosenId: if 3 is wished, and a dungeon admits 1 and
            // 2 with only 2 unlocked, 2 goes there, but another dungeon still gets 3.
            if (model.FindAdmittedCharacterId(dungeon, chosenId) is not { } characterId)
            {
                await TellAsync(TermDefinition.CharacterSelectionDialog.ThereAreNoSelectableCharacters);
                dungeon = null;
                continue;
            }

            var answer = await ConfirmDepartureAsync(model, dungeon, characterId, ct);
            switch (answer.NavigationType)
            {
                case SelectDungeonNavigationType.GoForward:
                    // A puzzle is played with the tutorial character at level 1, whatever was
                    // chosen; only the floor comes from the answer.
                    _dungeonButtonClicked.TrySetResult(dungeon.IsPuzzle
                        ? new DungeonGroupModelParameter(dungeon.Id, model.DungeonModel.TutorialCharacterMasterId, answer.FloorNumber, PlayerLevel: 1)
                        : new DungeonGroupModelParameter(dungeon.Id, characterId, answer.FloorNumber, answer.PlayerLevel));
                    return;
                case SelectDungeonNavigationType.MyBag:
                    await ShowItemSelectionDialogAsync(ItemStorageType.Baggage, characterId, ct);
                    break;
                // For a puzzle this answer matches no case, and the confirmation simply comes up
                // again.
                case SelectDungeonNavigationType.StoreHouse when !dungeon.IsPuzzle:
                    await ShowItemSelectionDialogAsync(ItemStorageType.Storehouse, null, ct);
                    break;
                case SelectDungeonNavigationType.CharacterSelection when !dungeon.IsPuzzle:
                    // Null means nobody was chosen, and the earlier wish stands.
                    chosenId = await CharacterSelectionAsync(dungeon.Id, characterId, ct) ?? chosenId;
                    break;
                case SelectDungeonNavigationType.Back:
                    dungeon = null;
                    break;
            }
        }
    }

    /// <summary>Lets the player choose a character, and their hats on the way. Null when nobody was chosen.</summary>
    protected async Task<int?> CharacterSelectionAsync(int? dungeonId, int characterId, CancellationToken ct)
    {
        var selectedId = characterId;
        while (!ct.IsCancellationRequested)
        {
            var answer = await ShowAsync<CharacterSelectionResult>(this.Dialogs.CreateCharacterSelection(dungeonId, characterId, selectedId), ct);
            // A missing answer passes this test as well and ends in null below.
            if (answer is not { NavigationType: CharacterSelectionNavigationType.Medal })
            {
                return answer is { NavigationType: CharacterSelectionNavigationType.Changed } ? answer.CharacterId : null;
            }

            // Remembered so that the window reopens on the character whose hats were just shown.
            selectedId = answer.CharacterId;
            await ShowAsync(this.Dialogs.CreateHeadgearSelection(selectedId));
        }

        return null;
    }

    protected Task ShowItemSelectionDialogAsync(ItemStorageType type, int? characterId, CancellationToken ct) =>
        ShowAsync(this.Dialogs.CreateHomeItemSelection(type, characterId), ct);

    private async Task<DungeonSelectionResult> ConfirmDepartureAsync(HomePageModel model, DungeonMaster dungeon, int characterId, CancellationToken ct)
    {
        // Asks only when a boost is on and the dungeon has no ability for it. A refusal counts as
        // Back, which returns to the list of dungeons.
        if (model.IsBoosting && dungeon.BoostAbility is null && !await AskAsync(TermDefinition.HomeView.ConfirmBoostInvalid))
        {
            return new DungeonSelectionResult(SelectDungeonNavigationType.Back);
        }

        return await ShowAsync<DungeonSelectionResult>(
            dungeon.IsPuzzle ? this.Dialogs.CreatePuzzleFloorSelection(dungeon.Id) : this.Dialogs.CreateDungeonConfirmation(dungeon.Id, characterId), ct);
    }
}

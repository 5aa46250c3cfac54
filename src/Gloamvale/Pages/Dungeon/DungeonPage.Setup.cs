/*
 * Decides whether a new or a suspended run can be played, and gathers the recorder and rules
 * version it needs. ExecuteDungeonAsync calls one of the two methods; on null it shows a message
 * and leads to the title, never entering the run.
 */
using InGame;
using Pelvane.Gloamvale.Game;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <content>Whether a run can begin or go on. Null when it can't.</content>
public sealed partial class DungeonPage
{
    private static RunSetup? SetupOnStart(DungeonPageModel model)
    {
        if (model.Masters.GetDungeon(model.SelectedDungeonMasterId) is null)
        {
            Log.Error($"There is no dungeon {model.SelectedDungeonMasterId} in the tables.");
            return null;
        }

        return new RunSetup(new ReplayManager(), MainSystem.CurrentSaveDataVersion);
    }

    private static RunSetup? SetupOnContinue(DungeonPageModel model, InterruptionManager interruptions)
    {
        try
        {
            if (interruptions.Read() is not { } data
                || model.Masters.GetDungeon(data.DungeonId) is null
                || model.Masters.GetCharacter(data.PlayerCharacterMasterId) is null)
            {
                return null;
            }

            model.SetSelectedIds(data.DungeonId, data.PlayerCharacterMasterId);
            return new RunSetup(interruptions.CreateReplayManager(), data.Version);
        }
        catch (Exception exception) when (exception is not (OutOfMemoryException or SaveFileException))
        {
            // The caller answers null by abandoning the suspended run. A SaveFileException
            // therefore passes this handler, so that a save that couldn't be read isn't given up.
            Log.Exception(exception);
            return null;
        }
    }
}

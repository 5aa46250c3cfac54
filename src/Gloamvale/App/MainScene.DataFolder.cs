using System.Reactive.Disposables;
using Pelvane.Gloamvale.Game;

namespace Pelvane.Gloamvale.Pages;

/// <content>Only one copy of the game has the player's files. One that can't have them says why, and ends.</content>
public sealed partial class MainScene
{
    private DataFolderLock DataFolderLock => field ??= new(launch.DataFolder);

    private void HoldDataFolder()
    {
        if (DataFolderLock.Refusal is not null)
        {
            Game.OptionModel.LanguageCode = DataFolderLock.Language;
        }

        Disposables.Add(Disposable.Create(() =>
        {
            // The next copy has to find the last save.
            Game.GameStorage.CatchUp();
            DataFolderLock.Dispose();
        }));
    }

    private Task RequireDataFolderAsync() =>
        DataFolderLock.Refusal is { } refusal ? LocalizationManager.RefuseStartAsync(refusal.GetStartMessage(), refusal) : Task.CompletedTask;
}

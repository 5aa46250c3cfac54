using Pelvane.Gloamvale.Pages.Dungeon;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the window of a tip.</summary>
public static class HelpDialogModels
{
    extension(DialogModelFactory factory)
    {
        public DungeonTipsDialogModel CreateDungeonTips(TipsMaster master, bool isSuppressible = false, bool isCancellable = false) =>
            new(master, isSuppressible, isCancellable);
    }
}

using InGame;
using Pelvane.Gloamvale.Development;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the windows for those who build the game.</summary>
public static class DebugDialogModels
{
    extension(DialogModelFactory factory)
    {
        public DebugDungeonDialogModel CreateDebugDungeon(MainSystem mainSystem, Dungeon dungeon) => new(mainSystem, dungeon);
    }
}

using InGame;
using Pelvane.Gloamvale.Development;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the windows for those who build the game.</summary>
public static class DebugDialogModels
{
    extension(DialogModelFactory factory)
    {
        public DebugDungeonDialogModel CreateDebugDungeon(MainSystem mainSystem, Dungeon dungeon) => new(mainSystem, dungeon);

        public DebugInfoDialogModel CreateDebugInfo(DebugInfoViewModel debugInfo) => new(factory.Game, debugInfo);

        public DebugRangeEditorDialogModel CreateDebugRangeEditor(string title, string description, RangedValue val1, RangedValue? val2 = null) =>
            new(title, description, val1, val2);
    }
}

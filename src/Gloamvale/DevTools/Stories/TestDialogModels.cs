using Pelvane.Gloamvale.Development;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the lists of all story scenes and all tips.</summary>
public static class TestDialogModels
{
    extension(DialogModelFactory factory)
    {
        public DebugDramaTestDialogModel CreateDebugDramaTest() => new(factory.Game.Masters);

        public DebugTipsTestDialogModel CreateDebugTipsTest() => new(factory.Game.Masters);
    }
}

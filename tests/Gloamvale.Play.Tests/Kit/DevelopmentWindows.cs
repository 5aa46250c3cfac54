using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Development;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>The windows for those who build the game.</summary>
internal static class DevelopmentWindows
{
    public static KitWindow[] Create(KitGame game) =>
    [
        new("Development", () => game.Dialogs.CreateDebugInfo(new DebugInfoViewModel(game.Model, new EmptyStorage(), new FramePerSecond(TimeProvider.System)))),
        new("All scenes", () => game.Dialogs.CreateDebugDramaTest()),
        new("All tips", () => game.Dialogs.CreateDebugTipsTest()),
        new("Range", () => game.Dialogs.CreateDebugRangeEditor("Floor", "1-99", new RangedValue("Floor:", 1, 1, 99, null))),
    ];
}

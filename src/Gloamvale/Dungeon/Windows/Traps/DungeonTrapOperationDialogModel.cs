using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>The trap under the player's feet.</summary>
public sealed class DungeonTrapOperationDialogModel(Trap trap)
{
    public string TrapImageName => trap.ImageName;

    public string TrapName => trap.Name;

    public string TrapDescription => trap.Desc;
}

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>A page of advice.</summary>
/// <param name="tipsMaster">What it says.</param>
/// <param name="isSuppressible">Whether the player may say that it has been enough.</param>
/// <param name="isCancellable">Whether the player may step back from what comes next.</param>
public sealed class DungeonTipsDialogModel(TipsMaster tipsMaster, bool isSuppressible = false, bool isCancellable = false)
{
    public string Title => tipsMaster.Title;

    public string Description => tipsMaster.Description;

    public bool IsSuppressible => isSuppressible;

    public bool IsCancellable => isCancellable;
}

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The bread that the fairy has just given.</summary>
public sealed class GotBreadDialogModel(ItemMaster master)
{
    public string ItemName { get; } = master.GetDisplayName(0);

    public string Description => string.Format(null, TermDefinition.HomePage.AcquiredBreadFormat, ItemName);

    public ItemThumbnailContentModel Thumbnail { get; } = new(master.Type, master.ImageId, IsCursed: false, IsEquipped: false);

    public string ItemDescription => master.Description;
}

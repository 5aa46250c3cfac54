namespace Pelvane.Gloamvale;

/// <summary>A thing with its name below it.</summary>
public sealed class ItemGallerySelectionContent : GalleryCell<ItemGallerySelectionContentModel>
{
    public const float NameHeight = 56;

    private ItemGallerySelectionContent(QuarnObject cell)
        : base(cell)
    {
        var name = cell.AddChild("Name", RectTransform.At(Alignment.LowerCenter, GalleryCell.Size - 12, NameHeight, 0, 6), new Text
        {
            FontSize = 19,
            MostLines = 2,
            AvoidsStubs = true,
            Alignment = Alignment.MiddleCenter,
            ReceivesPointer = false,
        });
        Show(() => Model.IsUnlocked ? Model.ItemMaster.Name : "???", name);
    }

    public static Template Template { get; } = CreateTemplate(static cell => new ItemGallerySelectionContent(cell));

    protected override void ShowPicture(Image picture) => picture.SetItemIcon(Model.ItemMaster);
}

namespace Pelvane.Gloamvale;

/// <summary>A monster, with marks for its crystal and for a tamed one.</summary>
public sealed class EnemyGallerySelectionContent : GalleryCell<EnemyGallerySelectionContentModel>
{
    private const float MarkSize = 38;

    private EnemyGallerySelectionContent(QuarnObject cell)
        : base(cell)
    {
        var crystal = AddMark(cell, "icon_crystal", Alignment.LowerLeft, 6);
        var tamed = AddMark(cell, "icon_ranch", Alignment.LowerRight, -6);
        Show(() => Model.IsAcquiredCrystal, isShown => crystal.ActiveSelf = isShown);
        Show(() => Model.IsTamed, isShown => tamed.ActiveSelf = isShown);
    }

    public static Template Template { get; } = CreateTemplate(static cell => new EnemyGallerySelectionContent(cell));

    protected override void ShowPicture(Image picture) => picture.SetGalleryThumbnailImage(Model.EnemyMaster.ImageId);

    private static QuarnObject AddMark(QuarnObject cell, string icon, Alignment corner, float x) => cell.AddChild(
        icon,
        RectTransform.At(corner, MarkSize, MarkSize, x, 6),
        new Image { Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/UI/{icon}"), PreservesAspect = true, ReceivesPointer = false }).Object;
}

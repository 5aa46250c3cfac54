/*
 * Draws one cell of the favourites grid: the monster's picture on a panel, with a heart in the
 * corner while it is marked. The template makes the objects and the constructor binds them to the
 * cell's model. The cell only reflects IsFavorite; the click that changes it is handled by
 * FavoriteMonstersDialog.
 */
namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>A tamed monster, with a heart when it is a favourite.</summary>
public sealed class FavoriteMonstersContent : CommonButton<FavoriteMonstersContentModel>
{
    private const float HeartSize = 48;

    private FavoriteMonstersContent(QuarnObject cell)
    {
        var panel = cell.AddComponent(new Panel { Color = Palette.Raised, Radius = 12 });
        cell.AddComponent(new Button { TintsWhole = true });
        var picture = cell.AddChild("Picture", RectTransform.Fill(new Edges(2)), new Image { PreservesAspect = true, ReceivesPointer = false });
        var heart = cell.AddChild("Heart", RectTransform.At(Alignment.UpperRight, HeartSize, HeartSize, -4, -4), new Image
        {
            Sprite = AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_hp"),
            PreservesAspect = true,
            ReceivesPointer = false,
        });
        Show(() => Model.GalleryMasterEnemy.EnemyMasters.First()!.ImageId, picture.SetGalleryThumbnailImage);
        // Heart and outline hang on the same flag, so a mark set by a click or cleared by
        // Deregistration shows here without new cells.
        Show(() => Model.IsFavorite, isFavorite =>
        {
            heart.Object.ActiveSelf = isFavorite;
            panel.LineColor = isFavorite ? Palette.Red : Palette.Line;
        });
    }

    public static Template Template { get; } = Template.For(nameof(FavoriteMonstersContent), static () =>
    {
        var cell = new QuarnObject(nameof(FavoriteMonstersContent), new RectTransform());
        return cell.AddComponent(new FavoriteMonstersContent(cell));
    });
}

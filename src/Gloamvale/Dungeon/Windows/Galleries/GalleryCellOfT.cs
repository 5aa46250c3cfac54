using System.Numerics;

namespace Pelvane.Gloamvale;

/// <summary>The look that all entries of the collection share: a picture in a dark square, which is black until the player has met it.</summary>
public abstract class GalleryCell<TModel> : CommonButton<TModel>
    where TModel : GallerySelectionContentModelBase
{
    protected GalleryCell(QuarnObject cell)
    {
        var picture = cell.AddChild("Picture", GetSquare(14), new Image { PreservesAspect = true, ReceivesPointer = false });
        var unknown = cell.AddChild("Unknown", GetSquare(0), new Text
        {
            Content = "?",
            FontSize = 56,
            IsBold = true,
            Color = Palette.Line,
            Alignment = Alignment.MiddleCenter,
            ReceivesPointer = false,
        });
        Show(() => Model, model =>
        {
            ShowPicture(picture);
            picture.Color = model.IsUnlocked ? Color.White : Color.Black;
            picture.Object.ActiveSelf &= !model.IsHidden;
            unknown.Object.ActiveSelf = model.IsHidden;
        });
    }

    protected abstract void ShowPicture(Image picture);

    /// <summary>The template of an entry, called like its class.</summary>
    protected static Template CreateTemplate<TCell>(Func<QuarnObject, TCell> create)
        where TCell : GalleryCell<TModel> => Template.For(typeof(TCell).Name, () =>
        {
            var cell = new QuarnObject(typeof(TCell).Name, new RectTransform());
            cell.AddComponent(new Panel { Color = Palette.Raised, LineColor = Palette.Line, Radius = 12 });
            cell.AddComponent(new Button { TintsWhole = true });
            return cell.AddComponent(create(cell));
        });

    /// <summary>Its pivot is its middle, since some pictures are shown larger.</summary>
    private static RectTransform GetSquare(float margin)
    {
        var square = RectTransform.At(Alignment.UpperCenter, GalleryCell.Size - 2 * margin, GalleryCell.Size - 2 * margin, 0, -GalleryCell.Size / 2);
        square.Pivot = new Vector2(0.5f);
        return square;
    }
}

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The row of a shop's entry, up to its price.</summary>
public abstract class ShopContentBase<TModel> : CommonButton<TModel>
    where TModel : ShopContentModelBase
{
    /// <summary>Leaves room for a note of two lines.</summary>
    private const float Height = 100;

    protected ShopContentBase(RowFrame frame)
    {
        frame.Slot.Parent!.GetComponent<LayoutElement>()!.Height = new LayoutSize(Height);
        frame.Label.FontSize = 26;
        (frame.Note.FontSize, frame.Note.MostLines, frame.Note.LineSpacing, frame.Note.AvoidsStubs) = (21, 0, 0.8f, true);
        var picture = frame.Picture;

        // On the picture's corner, since names need the rest of the row.
        var newMark = frame.AddNewMark();
        newMark.Transform.SetParent(frame.Slot.AddChild("Corner", RectTransform.At(Alignment.UpperLeft, 90, 30, -4, 13), new HorizontalLayoutGroup()).Transform);
        newMark.GetComponentInChildren<Text>()!.FontSize = 16;

        Show(() => Model.Thumbnail, picture.SetItemIcon);
        Show(() => Model.DisplayName, frame.Label);
        Show(() => Model.Note, frame.Note);
        Show(() => Model.IsNew, isNew => newMark.ActiveSelf = isNew);
    }
}

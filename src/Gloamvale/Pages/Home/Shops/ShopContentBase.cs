using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;
using Quarn;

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
        (frame.Note.FontSize, frame.Note.MostLines, frame.Note.LineSpacing) = (20, 2, 0.85f);
        var picture = frame.Picture;
        var newMark = frame.AddNewMark();
        Show(() => Model.Thumbnail, picture.SetItemIcon);
        Show(() => Model.DisplayName, frame.Label);
        Show(() => Model.Note, frame.Note);
        Show(() => Model.IsNew, isNew => newMark.ActiveSelf = isNew);
    }
}

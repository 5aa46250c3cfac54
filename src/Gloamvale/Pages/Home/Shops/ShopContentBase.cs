using Pelvane.Gloamvale.UI;
using PvCommon.UI.Frames;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The row of a shop's entry, up to its price.</summary>
public abstract class ShopContentBase<TModel> : CommonButton<TModel>
    where TModel : ShopContentModelBase
{
    protected ShopContentBase(RowFrame frame)
    {
        var picture = frame.Picture;
        var newMark = frame.AddNewMark();
        Show(() => Model.Thumbnail, picture.SetItemIcon);
        Show(() => Model.DisplayName, frame.Label);
        Show(() => Model.Note, frame.Note);
        Show(() => Model.IsNew, isNew => newMark.ActiveSelf = isNew);
    }
}

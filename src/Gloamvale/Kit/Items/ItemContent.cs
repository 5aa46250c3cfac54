/*
 * Binds an item's thumbnail and name to a row. The thumbnail model becomes the data context of the
 * nested view, which then updates its own picture and marks.
 */
using PvCommon;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.UI;

/// <summary>A row that shows an item and can't be pressed.</summary>
public abstract class ItemContent<TModel> : CommonView, IDataContextType
    where TModel : ItemContentModel
{
    protected ItemContent(RowFrame frame)
    {
        var thumbnail = frame.AddThumbnail();
        Show(() => Model.Thumbnail, model => thumbnail.DataContext = model);
        Show(() => Model.DisplayName, frame.Label);
    }

    public Type DataContextType => typeof(TModel);

    /// <summary>
    /// Throws when the data context is of another type, so derived rows must be given a TModel.
    /// </summary>
    protected TModel Model => (TModel)DataContext!;
}

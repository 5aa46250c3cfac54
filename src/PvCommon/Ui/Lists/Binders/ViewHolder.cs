using System.Collections.ObjectModel;
using UIData;

namespace PvCommon.UI.Controls;

/// <summary>Holds views, and only forgets those that it drops.</summary>
public sealed class ViewHolder : Collection<BindingTarget>, IItemsHolder<BindingTarget>, IDisposable
{
    public void Insert(BindingTarget itemContainer, int index) => Insert(index, itemContainer);

    public void Dispose() => Clear();
}

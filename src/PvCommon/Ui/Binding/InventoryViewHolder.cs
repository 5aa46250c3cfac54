using PvCommon.UI.Controls;

namespace PvCommon.Inventories.Bindings;

/// <summary>The views of an inventory's items. It never touches the views themselves.</summary>
public sealed class InventoryViewHolder : IItemsHolder<BindingTarget>, IDisposable
{
    private readonly Dictionary<int, BindingTarget> _items = [];

    public int Count => _items.Count;

    public BindingTarget this[int id] => _items[id];

    public void Add(int id, BindingTarget itemContainer) => _items.Add(id, itemContainer);

    public void Remove(int id) => _items.Remove(id);

    public void Dispose() => _items.Clear();
}

namespace PvCommon.Inventories.Bindings;

/// <summary>Keeps what stands for an inventory's items, such as their views, by the items' keys.</summary>
public interface IItemsHolder<TItemContainer>
{
    int Count { get; }

    TItemContainer this[int id] { get; }

    void Add(int id, TItemContainer itemContainer);

    void Remove(int id);
}

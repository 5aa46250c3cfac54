namespace UIData;

/// <summary>Keeps what stands for a list's elements, such as their views, in the list's order.</summary>
public interface IItemsHolder<TItemContainer> : IEnumerable<TItemContainer>
{
    int Count { get; }

    TItemContainer this[int index] { get; }

    void Insert(TItemContainer itemContainer, int index);

    void RemoveAt(int index);
}

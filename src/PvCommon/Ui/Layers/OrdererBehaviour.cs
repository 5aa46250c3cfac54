using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Keeps the elements below it in their order, which is also the one in which they are drawn. Those that come later wait for a reset.</summary>
public sealed class OrdererBehaviour : QuarnBehaviour
{
    private IOrderableObject[]? _items;

    public bool IsResetOnStart { get; init; }

    public void Reset()
    {
        if (this.Exists())
        {
            _items = Init();
        }
    }

    /// <summary>Sorts the elements once, and returns them in their order.</summary>
    public IOrderableObject[] Init()
    {
        IOrderableObject[] items = [.. Object.GetComponentsInChildren<IOrderableObject>().Order(default(OrderableComparer))];
        for (var i = 0; i < items.Length; i++)
        {
            Move(items[i], i);
        }

        return items;
    }

    /// <summary>Leaves the elements as they are from now on.</summary>
    public void Clear() => _items = null;

    protected override void Start()
    {
        if (IsResetOnStart)
        {
            Reset();
        }
    }

    protected override void LateUpdate()
    {
        for (var i = 1; i < _items?.Length; i++)
        {
            var item = _items[i];
            var place = i;
            for (; place > 0 && item.Order < _items[place - 1].Order; place--)
            {
                _items[place] = _items[place - 1];
            }

            if (place < i)
            {
                _items[place] = item;
                Move(item, place);
            }
        }
    }

    private static void Move(IOrderableObject item, int place) => ((QuarnBehaviour)item).Transform.SiblingIndex = place;

    /// <summary>An order that is not a number comes before all others.</summary>
    public readonly struct OrderableComparer : IComparer<IOrderableObject>
    {
        public int Compare(IOrderableObject? x, IOrderableObject? y) => Nullable.Compare(x?.Order, y?.Order);
    }
}

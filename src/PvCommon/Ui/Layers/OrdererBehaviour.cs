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
            _items = [.. Object.GetComponentsInChildren<IOrderableObject>().OrderBy(static item => item.Order)];
            for (var i = 0; i < _items.Length; i++)
            {
                Move(_items[i], i);
            }
        }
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
}

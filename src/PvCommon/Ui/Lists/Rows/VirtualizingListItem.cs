using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>An element with its place in the list and its view. Positions are those in the list, with y pointing up.</summary>
public readonly record struct VirtualizingListItem(int Index, object? Item, QuarnObject? View)
{
    public bool IsNull => Item is null;

    public RectTransform? RectTransform => View?.RectTransform;

    public ILayoutElement? LayoutElement => View?.GetComponent<ILayoutElement>();

    public float PreferredHeight => RectTransform is { } rect ? LayoutSize.GetPreferred(rect, Axis.Vertical) : 0;

    public float TopPosition => BottomPosition + PreferredHeight;

    public float BottomPosition => RectTransform is { } rect ? rect.LocalPosition.Y - PreferredHeight * rect.Pivot.Y : 0;
}

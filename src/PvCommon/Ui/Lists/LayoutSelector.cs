using System.Numerics;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A list inside a scroll view that arranges its item views itself.</summary>
public abstract class LayoutSelector : Selector
{
    private ScrollView? _scrollRect;

    public Orientation Orientation { get; set; } = Orientation.Vertical;

    public RectTransform ItemsContainerTransform => ItemsContainer.RectTransform;

    public ScrollView ScrollRect => _scrollRect ??= Object.GetComponentInParent<ScrollView>()
        ?? throw new InvalidOperationException($"{this} needs a scroll view around it.");

    /// <summary>Tells the layout around the list how much room all items need. It is added when there is none.</summary>
    public LayoutElement LayoutElement => field ??= Object.GetComponent<LayoutElement>() ?? ItemsContainer.AddComponent(new LayoutElement());

    /// <summary>How much room the player sees.</summary>
    public virtual Vector2 ViewportSize => new(
        Orientation == Orientation.Vertical ? ItemsContainerTransform.Width : ScrollRect.RectTransform.Width,
        ScrollRect.RectTransform.Height);
}

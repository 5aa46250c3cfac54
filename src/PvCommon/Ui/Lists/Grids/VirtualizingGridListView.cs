using System.Numerics;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>
/// A grid of any length that has views only for what the player sees, and for a few lines around it. Its items container has a
/// <see cref="UniformGridLayoutGroup"/>.
/// </summary>
public partial class VirtualizingGridListView : LayoutSelector
{
    private const float Tolerance = 0.000001f;

    private readonly GridCellPool _cells;

    public VirtualizingGridListView() => _cells = new GridCellPool(ViewHolder);

    /// <summary>That of new lists.</summary>
    public static int DefaultMargin { get; set; } = 3;

    /// <summary>How many lines beyond both edges have views.</summary>
    public int MarginCount { get; set; } = DefaultMargin;

    /// <summary>Whether the list stays where it is when its items change, instead of going to its start.</summary>
    public bool KeepScrollPositionOnItemsUpdated { get; init; }

    public UniformGridLayoutGroup Layout => field ??= ItemsContainer.GetComponent<UniformGridLayoutGroup>()
        ?? throw new InvalidOperationException($"{this} needs a {nameof(UniformGridLayoutGroup)} on its items container.");

    /// <summary>The columns that fit, or as many as the layout says.</summary>
    public int ColumnsInPage => IsVertical && Layout.Constraint != GridConstraint.Flexible
        ? Layout.ConstraintCount
        : (int)((ViewportSize.X + Layout.Spacing.X) / Step.X);

    public int RowsInPage => !IsVertical && Layout.Constraint != GridConstraint.Flexible
        ? Layout.ConstraintCount
        : (int)((ViewportSize.Y + Layout.Spacing.Y) / Step.Y);

    /// <summary>The width of all columns.</summary>
    public int ColumnsWidth => (int)((IsVertical ? ColumnsInPage : DivideUp(Count, RowsInPage)) * Step.X - Layout.Spacing.X);

    /// <summary>The height of all rows.</summary>
    public int RowsHeight => (int)((IsVertical ? DivideUp(Count, ColumnsInPage) : RowsInPage) * Step.Y - Layout.Spacing.Y);

    private bool IsVertical => Orientation == Orientation.Vertical;

    private int Count => ItemsSource?.Count ?? 0;

    private Vector2 Step => Layout.CellSize + Layout.Spacing;

    /// <summary>The view of an element; null while it is out of sight.</summary>
    public QuarnObject? GetCellView(int index) => index < Count && ItemsSource![index] is { } element ? ViewHolder.GetViewByViewModel(element) : null;

    /// <summary>Makes views for what came into sight, and gives up those that went out of it.</summary>
    public void UpdateItems()
    {
        if (ItemsSource is null || !this.Exists() || !Object.ActiveInHierarchy)
        {
            return;
        }

        // The content moves up, or to the left, as the player scrolls on.
        var content = ScrollRect.Content!;
        var (position, size, padding, step, linesInPage, cellsPerLine) = IsVertical
            ? (content.AnchoredPosition.Y, ItemsContainerTransform.Height, Layout.Padding.Top, Step.Y, RowsInPage, ColumnsInPage)
            : (-content.AnchoredPosition.X, ItemsContainerTransform.Width, Layout.Padding.Left, Step.X, ColumnsInPage, RowsInPage);
        if (position < -Tolerance * size || position > size || cellsPerLine < 1)
        {
            return;
        }

        var first = Math.Max(0, (int)MathF.Round((position - padding) / step) - MarginCount);
        Layout.AddUpdateCells(_cells.Update(first, first + linesInPage + 2 * MarginCount - 1, cellsPerLine, Orientation, ItemsSource));
    }

    protected override void StartInternal()
    {
        base.StartInternal();
        ScrollRect.Scrolled += _ => UpdateItems();
    }

    protected override void OnItemsUpdated()
    {
        base.OnItemsUpdated();
        ItemsContainerTransform.SetSize(Axis.Horizontal, ColumnsWidth + Layout.Padding.Horizontal);
        ItemsContainerTransform.SetSize(Axis.Vertical, RowsHeight + Layout.Padding.Vertical);
        _cells.Clear();
        if (!KeepScrollPositionOnItemsUpdated)
        {
            ScrollRect.NormalizedPosition = new Vector2(0, 1);
        }

        UpdateItems();
    }

    protected override void ClearItemViews() => _cells.Clear();

    /// <summary>Only what is seen gets a view.</summary>
    protected override void OnItemAdded(object element)
    {
    }

    private static int DivideUp(int value, int by) => by < 1 ? 0 : (value + by - 1) / by;
}

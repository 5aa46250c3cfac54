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

    public GridConstraint Constraint => Layout.Constraint;

    public Vector2 Spacing => Layout.Spacing;

    public Vector2 CellSize => Layout.CellSize;

    public float CellWidth => CellSize.X;

    public float CellHeight => CellSize.Y;

    public Edges Padding => Layout.Padding;

    /// <summary>The columns that fit, or as many as the layout says.</summary>
    public int ColumnsInPage => IsVertical && Constraint != GridConstraint.Flexible
        ? Layout.ConstraintCount
        : (int)((ViewportSize.X + Spacing.X) / Step.X);

    public int RowsInPage => !IsVertical && Constraint != GridConstraint.Flexible
        ? Layout.ConstraintCount
        : (int)((ViewportSize.Y + Spacing.Y) / Step.Y);

    public int MarginedColumnsInPage => ColumnsInPage + 2 * MarginCount;

    public int MarginedRowsInPage => RowsInPage + 2 * MarginCount;

    /// <summary>How many cells have views at most.</summary>
    public int ItemsInPage => IsVertical ? ColumnsInPage * MarginedRowsInPage : MarginedColumnsInPage * RowsInPage;

    /// <summary>The width of all columns.</summary>
    public int ColumnsWidth => (int)(Extent.Columns * Step.X - Spacing.X);

    /// <summary>The height of all rows.</summary>
    public int RowsHeight => (int)(Extent.Rows * Step.Y - Spacing.Y);

    /// <summary>The content moves up, or to the left, as the player scrolls on.</summary>
    public Vector2 ScrollPosition => ScrollRect.Content!.AnchoredPosition;

    /// <summary>The scroll position as a share of the size of all cells.</summary>
    public Vector2 NormalizedScrollPosition => ScrollPosition / Vector2.Max(ItemsContainerTransform.Size, Vector2.One);

    private protected bool IsVertical => Orientation == Orientation.Vertical;

    private protected int Count => ItemsSource?.Count ?? 0;

    private protected Vector2 Step => CellSize + Spacing;

    private (int Columns, int Rows) Extent => IsVertical ? (ColumnsInPage, DivideUp(Count, ColumnsInPage)) : (DivideUp(Count, RowsInPage), RowsInPage);

    /// <summary>Makes views for what came into sight, and gives up those that went out of it.</summary>
    public void UpdateItems()
    {
        if (ItemsSource is null || !this.Exists() || !Object.ActiveInHierarchy)
        {
            return;
        }

        var (position, size, padding, step, lines, cellsPerLine) = IsVertical
            ? (ScrollPosition.Y, ItemsContainerTransform.Height, Padding.Top, Step.Y, MarginedRowsInPage, ColumnsInPage)
            : (-ScrollPosition.X, ItemsContainerTransform.Width, Padding.Left, Step.X, MarginedColumnsInPage, RowsInPage);
        if (position < -Tolerance * size || position > size || cellsPerLine < 1)
        {
            return;
        }

        var first = Math.Max(0, (int)MathF.Round((position - padding) / step) - MarginCount);
        Layout.AddUpdateCells(_cells.Update(first, first + lines - 1, cellsPerLine, Orientation, ItemsSource));
    }

    /// <summary>Gives the items container the size of all cells.</summary>
    public void UpdateScrollView()
    {
        var (width, height) = (ColumnsWidth + Padding.Horizontal, RowsHeight + Padding.Vertical);
        Layout.Extent = Extent;
        ItemsContainerTransform.SetSize(Axis.Horizontal, width);
        ItemsContainerTransform.SetSize(Axis.Vertical, height);
        (LayoutElement.Width, LayoutElement.Height) = (new(Minimum: width), new(Minimum: height));
    }

    /// <summary>Shows all cells anew.</summary>
    public void RefreshItems()
    {
        _cells.Clear();
        if (!KeepScrollPositionOnItemsUpdated)
        {
            ScrollRect.NormalizedPosition = new Vector2(0, 1);
        }

        UpdateItems();
    }

    protected override void StartInternal()
    {
        base.StartInternal();
        ScrollRect.Scrolled += _ => UpdateItems();
    }

    protected override void OnItemsUpdated()
    {
        base.OnItemsUpdated();
        UpdateScrollView();
        RefreshItems();
    }

    protected override void ClearItemViews() => _cells.Clear();

    /// <summary>Only what is seen gets a view.</summary>
    protected override void OnItemAdded(object element)
    {
    }

    private static int DivideUp(int value, int by) => by < 1 ? 0 : (value + by - 1) / by;
}

using System.Collections;
using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>
/// A list of rows that takes the height that is there, with arrows to its ends. The data context of its view is the list of the
/// rows' models.
/// </summary>
public sealed class ListFrame : ScrollFrame
{
    private const float LeastRows = 3;
    private const float Spacing = 8;

    internal ListFrame(QuarnObject parent, IReadOnlyList<Template> rows, LayoutGroup? group = null, Selector? view = null)
        : base(parent, "List", group ?? new VerticalLayoutGroup { Spacing = Spacing }, LeastRows * (RowFrame.Height + Spacing), true)
    {
        View = view ?? new SortedSelector();
        View.ReplacePrefabs(rows.Count == 1 ? rows[0] : null, rows.Count == 1 ? [] : rows);
        Content.AddComponent(View);
        Cursor = Content.AddComponent(new GamePadScroll(ScrollView, View));
        Placeholder = ScrollView.Object.AddChild("Placeholder", RectTransform.Fill(), new Text
        {
            Color = Palette.Muted,
            Alignment = Alignment.MiddleCenter,
            ReceivesPointer = false,
        });
        Placeholder.Object.AddComponent(new LayoutElement { IgnoreLayout = true });
        AddArrow("▲", 1);
        AddArrow("▼", 0);
    }

    public Selector View { get; }

    public GamePadScroll Cursor { get; }

    /// <summary>Stands in the middle of the list; usually empty while there are rows.</summary>
    public Text Placeholder { get; }

    /// <summary>Whether its rows only show something. The window fits them then, and its golden button is selected first.</summary>
    public bool IsReadOnly
    {
        get;
        set => IsTight = field = value;
    }

    /// <summary>Whether the window fits the rows, also when they are fewer than three.</summary>
    public bool IsTight
    {
        get;
        set => Content.Parent!.GetComponent<ScrollLayout>()!.IsTight = field = value;
    }

    /// <summary>The row from which keys and gamepads go on; without it, the first one. Set it before the rows.</summary>
    public object? FirstModel
    {
        get => Cursor.FirstModel;
        set => Cursor.FirstModel = value;
    }

    /// <summary>Whether most players pass the rows by. Without a <see cref="FirstModel"/>, keys begin on the golden button then.</summary>
    public bool IsOptional { get; set; }

    /// <summary>The row from which keys go on.</summary>
    internal Selectable? FirstRow => (Cursor.Item?.Object ?? Content).GetComponentInChildren<Selectable>();

    /// <summary>Shows a part of the list, from 0 at its end to 1 at its start, as soon as its new rows have their places.</summary>
    public void ScrollTo(float position)
    {
        View.StartRoutine(Scroll());

        IEnumerator Scroll()
        {
            yield return null;
            ScrollView.VerticalNormalizedPosition = position;
        }
    }

    /// <summary>A list that has views only for the rows in sight.</summary>
    internal static ListFrame CreateLong(QuarnObject parent, Template row, float width)
    {
        var view = new VirtualizingGridListView();
        var list = new ListFrame(parent, [row], new UniformGridLayoutGroup
        {
            CellSize = new Vector2(width, RowFrame.Height),
            Spacing = new Vector2(0, Spacing),
            Constraint = GridConstraint.FixedColumnCount,
            ConstraintCount = 1,
        }, view);
        var size = list.Content.AddComponent(new LayoutElement());
        view.ItemsSourceChanged.Subscribe(_ => size.Height = new LayoutSize(Math.Max(0, view.RowsHeight)));
        return list;
    }

    private void AddArrow(string sign, float end)
    {
        const float Height = 44;
        var bar = ScrollView.VerticalScrollbar!.RectTransform;
        bar.SizeDelta -= new Vector2(0, Height);
        var place = new RectTransform
        {
            AnchorMin = new Vector2(0.5f, end),
            AnchorMax = new Vector2(0.5f, end),
            Pivot = new Vector2(0.5f, 1 - end),
            SizeDelta = new Vector2(32, Height),
        };
        var text = bar.Object.AddChild("Arrow", place, new Text { Content = sign, FontSize = 18, Color = Palette.Muted, Alignment = Alignment.MiddleCenter });
        var arrow = text.Object.AddComponent(new Button { IsNavigable = false });
        arrow.Clicked += () => ScrollView.VerticalNormalizedPosition = end;
        ScrollView.Scrolled += position => arrow.Interactable = MathF.Abs(position.Y - end) > 0.001f;
    }
}

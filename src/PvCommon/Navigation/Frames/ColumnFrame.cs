using System.Globalization;
using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>Takes what dialogs and pages show, one thing below the other, and scrolls when there is more than fits.</summary>
public abstract class ColumnFrame
{
    private const float Spacing = 20;
    private const float GridSpacing = 12;

    private readonly ScrollFrame _scroll;
    private readonly List<ListFrame> _lists = [];

    private protected ColumnFrame(QuarnObject parent, float leastHeight) => _scroll = new ScrollFrame(
        parent, "Body", new VerticalLayoutGroup { Spacing = Spacing, ChildAlignment = Alignment.MiddleLeft }, leastHeight, false);

    /// <summary>Stacks whatever is put into it.</summary>
    public QuarnObject Body => _scroll.Content;

    private protected IReadOnlyList<ListFrame> Lists => _lists;

    public Text AddText(string content = "", Alignment alignment = default) =>
        Body.AddChild("Text", new RectTransform(), new Text { Content = content, Alignment = alignment, LineSpacing = 1.1f, AvoidsStubs = true });

    /// <summary>A muted line above what follows.</summary>
    public Text AddHeading(string content) =>
        Body.AddChild("Heading", new RectTransform(), new Text { Content = content, Color = Palette.Muted, FontSize = 26, MostLines = 1 });

    /// <summary>A few lines on a dark ground. Hide their parent while there are none.</summary>
    public Text AddBox()
    {
        var box = Body.AddChild("Box", new RectTransform(), new Panel { Color = Palette.Ink }).Object;
        box.AddComponent(new VerticalLayoutGroup { Padding = new Edges(24, 24, 16, 16) });
        return box.AddChild("Text", new RectTransform(), new Text { LineSpacing = 1.1f, AvoidsStubs = true });
    }

    /// <summary>Labels with their values, in so many columns.</summary>
    public ValueTable AddValues(int columns = 1) => new(Body, columns);

    public TabRow AddTabs() => new(Body);

    public ListFrame AddList<TRow>(Func<RowFrame, TRow> row)
        where TRow : BindingTarget => AddList(RowFrame.CreateTemplate(row));

    /// <summary>A list of two kinds of rows. The class of each model decides.</summary>
    public ListFrame AddList<TRow, TOther>(Func<RowFrame, TRow> row, Func<RowFrame, TOther> other)
        where TRow : BindingTarget, IDataContextType
        where TOther : BindingTarget, IDataContextType => AddList(RowFrame.CreateTemplate(row), RowFrame.CreateTemplate(other));

    /// <summary>A list of cells side by side.</summary>
    public ListFrame AddGrid(Vector2 cellSize, params Template[] cells) => AddList(new ListFrame(Body, cells, new GridLayoutGroup
    {
        CellSize = cellSize,
        Spacing = new Vector2(GridSpacing),
        ChildAlignment = Alignment.UpperCenter,
    }));

    /// <summary>A value that the player sets.</summary>
    /// <param name="label">What it is.</param>
    /// <param name="maximum">Its range begins at 0.</param>
    /// <param name="step">How far a key moves it.</param>
    /// <param name="format">Writes the value; without it, the player reads a share of the range in percent.</param>
    public Slider AddSlider(string label, float maximum = 1, float step = 0.1f, Func<float, string>? format = null)
    {
        const float KnobSize = 44;
        var column = Body.AddChild(label, new RectTransform(), new VerticalLayoutGroup { Spacing = 4 }).Object;
        var texts = column.AddChild("Texts", new RectTransform(), new HorizontalLayoutGroup { Spacing = 16 }).Object;
        texts.AddChild("Label", new RectTransform(), new Text { Content = label, MostLines = 1 })
            .Object.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1) });
        var value = texts.AddChild("Value", new RectTransform(), new Text { IsBold = true, Wraps = false });

        var area = column.AddChild("Slider", new RectTransform(), new Image { Color = Color.Clear }).Object;
        area.AddComponent(new LayoutElement { Height = new LayoutSize(64) });
        var track = new QuarnObject("Track", RectTransform.Fill(new Edges(KnobSize / 2, KnobSize / 2, 25, 25)), area);
        track.AddComponent(new Panel { Color = Palette.Ink, Radius = 7, ReceivesPointer = false });
        var fill = track.AddChild("Fill", RectTransform.Fill(), new Panel { Color = Palette.Gold, LineWidth = 0, Radius = 7, ReceivesPointer = false });
        var knob = track.AddChild("Knob", RectTransform.At(Alignment.MiddleCenter, KnobSize, KnobSize), new Panel
        {
            Color = Palette.Text,
            LineColor = Palette.Outline,
            LineWidth = 4,
            Radius = KnobSize / 2,
            ReceivesPointer = false,
        });
        format ??= share => (share / maximum).ToString("P0", CultureInfo.InvariantCulture);
        var slider = area.AddComponent(new Slider
        {
            Maximum = maximum,
            Step = step,
            Fill = fill.RectTransform,
            Handle = knob.RectTransform,
            TargetGraphic = knob,
        });
        slider.ValueChanged += Write;
        Write(slider.Value);
        return slider;

        void Write(float number) => value.Content = format(number);
    }

    /// <summary>A line, or several, that the player writes.</summary>
    public InputField AddField(string placeholder = "", int characterLimit = 0, int lines = 1)
    {
        const float LineHeight = 46;
        var frame = Body.AddChild("Field", new RectTransform(), new Panel { Color = Palette.Ink }).Object;
        frame.AddComponent(new LayoutElement { Height = new LayoutSize(30 + lines * LineHeight) });
        var alignment = lines > 1 ? Alignment.UpperLeft : Alignment.MiddleLeft;
        var margin = new Edges(20, 20, 15, 15);
        var hint = frame.AddChild("Placeholder", RectTransform.Fill(margin), new Text
        {
            Content = placeholder,
            Color = Palette.Muted,
            Alignment = alignment,
            MostLines = 1,
            ReceivesPointer = false,
        });
        var text = frame.AddChild("Text", RectTransform.Fill(margin), new Text { Alignment = alignment, Wraps = lines > 1, ReceivesPointer = false });
        return frame.AddComponent(new InputField { Display = text, Placeholder = hint, CharacterLimit = characterLimit, IsMultiline = lines > 1 });
    }

    /// <summary>Something that the player switches on and off.</summary>
    public Toggle AddSwitch(string label)
    {
        var row = Body.AddChild(label, new RectTransform(), new Panel { Color = Palette.Raised, Radius = 12 }).Object;
        row.AddComponent(new LayoutElement { Height = new LayoutSize(RowFrame.Height) });
        row.AddComponent(new HorizontalLayoutGroup
        {
            Padding = new Edges(20, 20, 8, 8),
            Spacing = 16,
            ChildAlignment = Alignment.MiddleLeft,
            FillsAcross = false,
        });
        row.AddChild("Label", new RectTransform(), new Text { Content = label, MostLines = 2 })
            .Object.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1) });
        var toggle = row.AddComponent(new Toggle());
        row.AddChild("Switch", new RectTransform(), new SwitchKnob(toggle));
        return toggle;
    }

    /// <summary>A list of rows with a look of their own.</summary>
    public ListFrame AddList(params Template[] rows) => AddList(new ListFrame(Body, rows));

    private protected ListFrame AddList(ListFrame list)
    {
        _lists.Add(list);
        return list;
    }
}

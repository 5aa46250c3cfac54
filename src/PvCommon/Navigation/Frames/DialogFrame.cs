using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace PvCommon.UI.Frames;

/// <summary>
/// The look that dialogs share: a panel with its title on a ribbon, a body that scrolls when it is too high, and buttons
/// below it, above a darkened page. A dialog fills it in its constructor.
/// </summary>
public sealed class DialogFrame : ColumnFrame
{
    private const float Width = 656;
    private const float Margin = 32;
    private const float SmallestBody = 96;
    private const float RibbonMargin = 48;
    private const float MedallionSize = 148;

    private static readonly Color Crimson = Color.FromRgb(0xB8304C);

    private readonly QuarnObject _root;
    private readonly QuarnObject _panel;
    private readonly QuarnObject _buttons;
    private Panel? _ribbon;
    private Text? _title;
    private Image? _medallion;

    private DialogFrame(QuarnObject root, QuarnObject panel)
        : base(panel, SmallestBody)
    {
        (_root, _panel) = (root, panel);
        _buttons = panel.AddChild("Buttons", new RectTransform(), new VerticalLayoutGroup { Spacing = 16, SkippedWhenEmpty = true }).Object;
        LeaveRoomAbove(0);
    }

    /// <summary>What the window is about. Without a title there is no ribbon.</summary>
    public string Title
    {
        get => _title?.Content ?? "";
        set
        {
            _title ??= _medallion is null ? AddRibbon() : AddName();
            _title.Content = value;
            if (_ribbon is not null)
            {
                FitRibbon(value.Length > 0);
            }
        }
    }

    /// <summary>Whether the ribbon is gold, for what the player has achieved. Set it before the title.</summary>
    public bool IsTriumph { get; set; }

    /// <summary>A picture over the window's upper edge, for the window of a single thing. The thing's name stands below it.</summary>
    public Image Medallion => _medallion ??= AddMedallion();

    /// <summary>The template of a dialog, called like its class.</summary>
    public static Template CreateTemplate<TDialog>(Func<DialogFrame, TDialog> create)
        where TDialog : DialogBase =>
        CreateTemplate(typeof(TDialog).Name, create, null);

    /// <summary>A list of hundreds of rows. Only those in sight have a view.</summary>
    public ListFrame AddLongList<TRow>(Func<RowFrame, TRow> row)
        where TRow : BindingTarget => AddList(ListFrame.CreateLong(Body, RowFrame.CreateTemplate(row), Width - 2 * Margin));

    /// <summary>Buttons that share the next line below the body.</summary>
    public ButtonRow AddButtonRow() => new(_buttons);

    /// <summary>A button as wide as the window, below those that were added before.</summary>
    public TView AddButton<TView>(string label, TView view, ButtonLook look = default)
        where TView : CommonView => AddButtonRow().Add(label, view, look);

    internal static Template CreateTemplate(string name, Func<DialogFrame, DialogBase> create, Action<DialogBase>? created) =>
        Template.For("Dialogs/" + name, () =>
        {
            var frame = Create(name);
            var dialog = frame.Attach(create(frame));
            created?.Invoke(dialog);
            return dialog;
        });

    private static DialogFrame Create(string name)
    {
        var root = new QuarnObject(name, RectTransform.Fill());
        root.AddComponent(new Image { Color = Palette.Ink.WithAlpha(WindowShade.Opacity) });
        root.AddComponent(new CanvasGroup());
        var container = new QuarnObject("Container", RectTransform.Fill(), root);
        var panel = container.AddChild("Panel", RectTransform.At(Alignment.MiddleCenter, Width, 0), new Panel
        {
            Shadow = new Shadow(Palette.Outline.WithAlpha(0.6f), new Vector2(0, -8)),
        }).Object;
        panel.AddComponent(new VerticalLayoutGroup { Spacing = 24, FitsHeight = true });
        panel.AddComponent(new PopMotion(panel.AddComponent(new CanvasGroup())));
        _ = new QuarnObject("Loading", RectTransform.At(Alignment.MiddleCenter, 96, 96), container);
        return new DialogFrame(root, panel);
    }

    private DialogBase Attach(DialogBase dialog)
    {
        dialog.ForegroundCanvasGroup = _panel.GetComponent<CanvasGroup>();
        dialog.FindFirst = FindFirst;
        if (Lists is [var list, ..])
        {
            // Beside an empty list, the only button is what most players want next.
            var only = _buttons.GetComponentsInChildren<Button>(includeInactive: true) is [var button] && !ButtonFrame.IsGolden(button.Object) ? button.Object : null;
            list.View.ItemsSourceChanged.Subscribe(_ =>
            {
                if (only is not null)
                {
                    ButtonFrame.SetLook(only, list.Cursor.ItemsCount == 0 ? ButtonLook.Golden : default);
                }

                dialog.SelectFirst();
            });
        }

        return _root.AddComponent(dialog);
    }

    /// <summary>Keys begin in the list, unless most players pass it by. Else they begin on the golden button, or on the first control there is.</summary>
    private Selectable? FindFirst()
    {
        if (Lists is [{ IsReadOnly: false } list, ..] && (list.FirstModel is not null || !list.IsOptional) && list.FirstRow is { } row)
        {
            return row;
        }

        Selectable[] controls = [.. new[] { _buttons, Body }.SelectMany(static part => part.GetComponentsInChildren<Selectable>()).Where(static control => control.IsNavigable)];
        return controls.FirstOrDefault(static control => ButtonFrame.IsGolden(control.Object)) ?? controls.FirstOrDefault();
    }

    private void LeaveRoomAbove(float overhang)
    {
        const float WindowMargin = 24;
        var layout = _panel.GetComponent<VerticalLayoutGroup>()!;
        layout.Padding = new Edges(Margin, Margin, Margin + overhang, Margin);
        layout.MostHeight = Screen.ReferenceSize.Y - 2 * (overhang + WindowMargin);
    }

    private Text AddRibbon()
    {
        _ribbon = AddAbove(RectTransform.At(Alignment.UpperCenter, 0, 0), new Panel
        {
            Color = IsTriumph ? Palette.Gold : Crimson,
            Gradient = new Gradient(new Color(1.15f, 1.15f, 1.15f), new Color(0.9f, 0.9f, 0.9f)),
            LineColor = Palette.Outline,
            LineWidth = 3,
            Radius = 8,
            Shadow = new Shadow(Palette.Outline, new Vector2(0, -5)),
        });
        foreach (var side in (ReadOnlySpan<(Alignment Edge, int Way)>)[(Alignment.MiddleLeft, 1), (Alignment.MiddleRight, -1)])
        {
            var stud = _ribbon.Object.AddChild("Stud", RectTransform.At(side.Edge, 13, 13, 24 * side.Way), new Panel
            {
                Color = IsTriumph ? Palette.Text : Palette.Gold,
                LineColor = Palette.Outline,
                Radius = 2,
            });
            stud.RectTransform.Pivot = new Vector2(0.5f);
            stud.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 4);
        }

        return _ribbon.Object.AddChild("Title", RectTransform.Fill(new Edges(RibbonMargin, RibbonMargin, 0, 0)), new Text
        {
            FontSize = 36,
            IsBold = true,
            MostLines = 2,
            Alignment = Alignment.MiddleCenter,
            Color = IsTriumph ? Palette.Outline : Palette.Text,
            Outline = IsTriumph ? null : new Outline(Palette.Outline, 3),
        });
    }

    private void FitRibbon(bool isShown)
    {
        var width = MathF.Min(Width - 2 * Margin, _title!.PreferredWidth + 2 * RibbonMargin);
        _ribbon!.RectTransform.SizeDelta = new Vector2(width, 0);
        var height = _title.PreferredHeight + 14;
        _ribbon.RectTransform.SizeDelta = new Vector2(width, height);
        _ribbon.RectTransform.AnchoredPosition = new Vector2(0, height / 2);
        _ribbon.Object.ActiveSelf = isShown;
        LeaveRoomAbove(isShown ? height / 2 - 8 : 0);
    }

    private Image AddMedallion()
    {
        var ring = AddAbove(RectTransform.At(Alignment.UpperCenter, MedallionSize, MedallionSize, 0, MedallionSize / 2), new Panel
        {
            Color = Palette.Panel,
            Gradient = new Gradient(new Color(1.5f, 1.5f, 1.6f), Color.White),
            LineColor = Palette.Gold,
            LineWidth = 5,
            Radius = MedallionSize / 2,
            Shadow = new Shadow(Palette.Outline, new Vector2(0, -6)),
        });
        LeaveRoomAbove(MedallionSize / 2 - 12);
        return ring.Object.AddChild("Picture", RectTransform.Fill(new Edges(24)), new Image { PreservesAspect = true });
    }

    private Text AddName()
    {
        var name = Body.AddChild("Name", new RectTransform(), new Text { FontSize = 36, IsBold = true, MostLines = 2, Alignment = Alignment.UpperCenter });
        name.Transform.SiblingIndex = 0;
        return name;
    }

    private Panel AddAbove(RectTransform place, Panel panel)
    {
        _panel.AddChild("Above", place, panel).Object.AddComponent(new LayoutElement { IgnoreLayout = true });
        panel.Transform.SiblingIndex = 0;
        return panel;
    }
}

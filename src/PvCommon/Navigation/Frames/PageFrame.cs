using Quarn;
using TaskNavigation.Behaviours;

namespace PvCommon.UI.Frames;

/// <summary>The look that pages of lists and buttons share: a title above the body, and a place at the lower edge.</summary>
public sealed class PageFrame : ColumnFrame
{
    private readonly Text _title;
    private readonly QuarnObject _buttons;

    private PageFrame(QuarnObject column)
        : base(column, 0)
    {
        _title = column.AddChild("Title", new RectTransform(), new Text
        {
            FontSize = 52,
            IsBold = true,
            MostLines = 1,
            Alignment = Alignment.UpperCenter,
            Outline = new Outline(Palette.Outline, 4),
        });
        _title.Transform.SiblingIndex = 0;
        _buttons = column.AddChild("Buttons", new RectTransform(), new VerticalLayoutGroup { Spacing = 16, SkippedWhenEmpty = true }).Object;
    }

    public string Title
    {
        get => _title.Content;
        set => _title.Content = value;
    }

    /// <summary>A frame that fills an element.</summary>
    public static PageFrame Create(QuarnObject parent) =>
        new(parent.AddChild("Column", RectTransform.Fill(new Edges(32, 32, 48, 32)), new VerticalLayoutGroup { Spacing = 24 }).Object);

    /// <summary>The template of a page, called like its class.</summary>
    public static Template CreateTemplate<TPage>(Func<PageFrame, TPage> create)
        where TPage : PageViewBase => CreateTemplate(typeof(TPage).Name, create);

    internal static Template CreateTemplate(string name, Func<PageFrame, PageViewBase> create) =>
        Template.For("Pages/" + name, () =>
        {
            var root = new QuarnObject(name, RectTransform.Fill());
            root.AddComponent(new CanvasGroup());
            return root.AddComponent(create(Create(root)));
        });

    /// <summary>Buttons that share the next line below the body.</summary>
    public ButtonRow AddButtonRow() => new(_buttons);
}

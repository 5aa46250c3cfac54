using System.Numerics;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace PvCommon.UI.Frames;

/// <summary>
/// The look that dialogs share: a panel with a title, a body and up to three buttons, above a darkened page. A dialog fills
/// it in its constructor.
/// </summary>
public sealed class DialogFrame
{
    private const float Width = 640;
    private const float Margin = 40;
    private const float SmallestBody = 96;

    private readonly QuarnObject _root;
    private readonly QuarnObject _panel;
    private readonly QuarnObject _buttons;
    private readonly CanvasGroup _foreground;

    private DialogFrame(string name)
    {
        _root = new QuarnObject(name, RectTransform.Fill());
        _root.AddComponent(new Image { Color = Palette.Ink.WithAlpha(0.7f) });
        _root.AddComponent(new CanvasGroup());
        var container = new QuarnObject("Container", RectTransform.Fill(), _root);
        _panel = container.AddChild("Panel", RectTransform.At(Alignment.MiddleCenter, Width, 0), new Panel
        {
            Shadow = new Shadow(Palette.Outline.WithAlpha(0.6f), new Vector2(0, -8)),
        }).Object;
        _foreground = _panel.AddComponent(new CanvasGroup());
        _panel.AddComponent(new PopMotion(_foreground));
        _panel.AddComponent(new VerticalLayoutGroup { Padding = new Edges(Margin), Spacing = 32, FitsHeight = true });

        Title = _panel.AddChild("Title", new RectTransform(), new Text
        {
            FontSize = 40,
            Color = Palette.Gold,
            Alignment = Alignment.UpperCenter,
        });
        Body = _panel.AddChild("Body", new RectTransform(), new VerticalLayoutGroup { Spacing = 16, ChildAlignment = Alignment.MiddleLeft }).Object;
        Body.AddComponent(new LayoutElement { Height = new LayoutSize(SmallestBody) });
        _buttons = _panel.AddChild("Buttons", new RectTransform(), new HorizontalLayoutGroup { Spacing = 16 }).Object;
        _ = new QuarnObject("Loading", RectTransform.At(Alignment.MiddleCenter, 96, 96), container);
    }

    public Text Title { get; }

    /// <summary>Stacks whatever is put into it.</summary>
    public QuarnObject Body { get; }

    /// <summary>The template of a dialog, called like its class.</summary>
    public static Template CreateTemplate<TDialog>(Func<DialogFrame, TDialog> create)
        where TDialog : DialogBase
    {
        var name = typeof(TDialog).Name;
        return Template.For("Dialogs/" + name, () =>
        {
            var frame = new DialogFrame(name);
            return frame.Attach(create(frame));
        });
    }

    public Text AddText(string content = "") => Body.AddChild("Text", new RectTransform(), new Text { Content = content, LineSpacing = 1.15f });

    /// <summary>A list of a fixed height.</summary>
    public ListFrame AddList(float height)
    {
        var list = new ListFrame(Body, new RectTransform());
        list.ScrollView.Object.AddComponent(new LayoutElement { Height = new LayoutSize(height) });
        return list;
    }

    public TView AddButton<TView>(string label, TView view, bool isPrimary = false)
        where TView : CommonView => ButtonFrame.Add(_buttons, label, view, isPrimary);

    private TDialog Attach<TDialog>(TDialog dialog)
        where TDialog : DialogBase
    {
        dialog.ForegroundCanvasGroup = _foreground;
        return _root.AddComponent(dialog);
    }
}

using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>The row that lists share: a picture, a text, and something short at its right end. The whole row is a button.</summary>
public sealed class RowFrame
{
    public const float Height = 88;

    private const float IconSize = 56;
    private const float Margin = 24;

    private readonly QuarnObject _row;

    public RowFrame(string name, bool hasIcon = false)
    {
        _row = new QuarnObject(name, new RectTransform());
        _row.AddComponent(new Panel { Color = Palette.Raised, LineWidth = 0, Radius = 12 });
        _row.AddComponent(new LayoutElement { Height = new LayoutSize(Height) });
        _row.AddComponent(new Button());
        if (hasIcon)
        {
            Icon = _row.AddChild("Icon", RectTransform.At(Alignment.MiddleLeft, IconSize, IconSize, 16), new Image { PreservesAspect = true });
        }

        var texts = _row.AddChild(
            "Texts",
            RectTransform.Fill(new Edges(hasIcon ? IconSize + 32 : Margin, Margin, 0, 0)),
            new HorizontalLayoutGroup { Spacing = 16 });
        Label = texts.Object.AddChild("Label", new RectTransform(), new Text { Alignment = Alignment.MiddleLeft });
        Label.Object.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1) });
        Detail = texts.Object.AddChild("Detail", new RectTransform(), new Text
        {
            Alignment = Alignment.MiddleRight,
            Color = Palette.Muted,
            Wraps = false,
        });
    }

    public Image? Icon { get; }

    public Text Label { get; }

    public Text Detail { get; }

    public TView Attach<TView>(TView view)
        where TView : CommonView => _row.AddComponent(view);
}

using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>
/// The row that lists share: a picture, a name, a muted line below it, and something short at its right end. The whole row is
/// a button. What a row doesn't ask for isn't there.
/// </summary>
public sealed class RowFrame
{
    public const float Height = 84;

    private const float SlotSize = 68;

    private readonly QuarnObject _row;
    private readonly QuarnObject _texts;

    private RowFrame(string name)
    {
        _row = new QuarnObject(name, new RectTransform());
        _row.AddComponent(new Panel { Color = Palette.Raised, LineColor = Palette.Line, Radius = 12 });
        _row.AddComponent(new LayoutElement { Height = new LayoutSize(Height) });
        _row.AddComponent(new HorizontalLayoutGroup
        {
            Padding = new Edges(8, 20, 8, 8),
            Spacing = 16,
            ChildAlignment = Alignment.MiddleLeft,
            FillsAcross = false,
        });
        _row.AddComponent(new Button { TintsWhole = true });
        _texts = _row.AddChild("Texts", new RectTransform(), new VerticalLayoutGroup { Padding = new Edges(8, 0, 0, 0) }).Object;
        _texts.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1) });
        Label = _texts.AddChild("Label", new RectTransform(), new Text { IsBold = true, MostLines = 1 });
    }

    /// <summary>What is added to it stands at the right end.</summary>
    public QuarnObject Object => _row;

    /// <summary>What the row stands for.</summary>
    public Text Label { get; }

    /// <summary>A muted line below the label.</summary>
    public Text Note => field ??= _texts.AddChild("Note", new RectTransform(), new Text { FontSize = 22, Color = Palette.Muted, MostLines = 1 });

    /// <summary>A picture at the left end, in a dark slot.</summary>
    public Image Picture => field ??= Slot.AddChild("Picture", RectTransform.Fill(new Edges(6)), new Image { PreservesAspect = true, ReceivesPointer = false });

    /// <summary>The dark slot at the left end, for more than one picture.</summary>
    public QuarnObject Slot
    {
        get
        {
            if (field is null)
            {
                field = _row.AddChild("Slot", new RectTransform(), new Panel { Color = Palette.Ink, Radius = 10 }).Object;
                field.AddComponent(new LayoutElement { Width = new LayoutSize(SlotSize), Height = new LayoutSize(SlotSize) });
                field.Transform.SiblingIndex = 0;
            }

            return field;
        }
    }

    /// <summary>A number or state at the right end.</summary>
    public Text Value => field ??= _row.AddChild("Value", new RectTransform(), new Text { IsBold = true, Alignment = Alignment.MiddleRight, Wraps = false });

    /// <summary>The template of a row, called like its class.</summary>
    public static Template CreateTemplate<TRow>(Func<RowFrame, TRow> create)
        where TRow : BindingTarget => Template.For(typeof(TRow).Name, () =>
        {
            var frame = new RowFrame(typeof(TRow).Name);
            return frame._row.AddComponent(create(frame));
        });

    /// <summary>Writes the muted line; without one, the label stands in the middle.</summary>
    public void SetNote(string? note) => (Note.Content, Note.Object.ActiveSelf) = (note ?? "", note is not null);

    /// <summary>A note of whole sentences, which wraps and makes the row higher instead of shrinking. Not for long lists.</summary>
    public Text AddWrappingNote()
    {
        _row.GetComponent<LayoutElement>()!.Height = default;
        (Note.MostLines, Note.AvoidsStubs) = (0, true);
        return Note;
    }

    /// <summary>A small picture at the right end.</summary>
    public Image AddPicture()
    {
        const float Size = 40;
        var picture = _row.AddChild("Sign", new RectTransform(), new Image { PreservesAspect = true });
        picture.Object.AddComponent(new LayoutElement { Width = new LayoutSize(Size), Height = new LayoutSize(Size) });
        return picture;
    }

    /// <summary>A small golden mark at the right end. Hide its object while it doesn't hold.</summary>
    public Text AddBadge(string content)
    {
        var badge = _row.AddChild("Badge", new RectTransform(), new Panel { Color = Palette.Gold, LineColor = Palette.Outline, Radius = 8 }).Object;
        badge.AddComponent(new HorizontalLayoutGroup { Padding = new Edges(10, 10, 2, 2) });
        return badge.AddChild("Text", new RectTransform(), new Text
        {
            Content = content,
            FontSize = 22,
            IsBold = true,
            Color = Palette.Outline,
            Wraps = false,
        });
    }
}

using Pelvane.Drama.PrimitiveTypes;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Generator;

/// <summary>The window for what is said, with the speaker's name on its upper edge.</summary>
public sealed class ConceptualCaptionedMessageWindow : ConceptualWindow
{
    private const int CaptionHeight = 50;

    public ConceptualCaptionedMessageWindow(string name, InstructionBuildingContext context, Rectangle rectangle, int margin, int order = MessageWindowOrderOffset)
        : base(name, context, rectangle)
    {
        Margin = margin;
        Context.AddInstruction(
            new InstructionElementAddition(ElementType.Panel, Name),
            new InstructionVisibility(Name, false),
            new InstructionOrder(Name, order),
            new InstructionElementAddition(ElementType.Dialog, CaptionName, Name),
            new InstructionPosition(CaptionName, rectangle.X + margin, rectangle.Y + margin - CaptionHeight),
            new InstructionSize(CaptionName, (rectangle.Width - 2 * margin) / 2, CaptionHeight),
            new InstructionDialogMargin(CaptionName, 20, 5, 5, 0),
            new InstructionOrder(CaptionName, 1),
            new InstructionElementAddition(ElementType.Dialog, DialogName, Name));
        PlaceDialog(margin);
    }

    /// <summary>Between the window and the edges of its rectangle.</summary>
    public int Margin { get; }

    public string CaptionName => Name + ".Caption";

    public override string DialogName => Name + ".Dialog";

    public void SetCaptionFont(int fontSize) => Context.AddInstruction(new InstructionDialogFont(CaptionName, fontSize));

    public void SetCaptionTextColor(Color color) => Context.AddInstruction(new InstructionDialogTextColor(CaptionName, color));

    public void SetCaptionTextAlignment(HorizontalAlignment horizontalAlignment, VerticalAlignment verticalAlignment) =>
        Context.AddInstruction(new InstructionDialogAlignment(CaptionName, horizontalAlignment, verticalAlignment));

    public void SetCaptionBackground(string? backgroundImage, Color? color) =>
        Context.AddInstruction(InstructionFactory.DialogBackground(CaptionName, backgroundImage, color));

    /// <summary>Says a line and waits for the reader.</summary>
    /// <param name="name">The name on the window; none for a line that nobody says.</param>
    /// <param name="message">The line.</param>
    /// <param name="waitDuration">For each letter, in milliseconds.</param>
    /// <param name="voice">The track that speaks it. It ends with the line.</param>
    /// <param name="elementName">The element whose view follows the voice.</param>
    public void Show(string? name, string message, int waitDuration, string? voice = null, string? elementName = null)
    {
        var hasSpeaker = !string.IsNullOrEmpty(name);
        Context.AddInstruction(
            new InstructionVisibility(Name, true),
            new InstructionVisibility(CaptionName, hasSpeaker),
            hasSpeaker ? new InstructionDialogMessage(CaptionName, name!) : new InstructionNone());
        Say(message, waitDuration, voice, elementName);
    }
}

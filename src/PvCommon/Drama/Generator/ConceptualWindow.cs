using Pelvane.Drama.PrimitiveTypes;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Generator;

/// <summary>A window with text.</summary>
public abstract class ConceptualWindow(string name, InstructionBuildingContext context, Rectangle rectangle) : ConceptualElement(name, context)
{
    public Rectangle Rectangle { get; } = rectangle;

    /// <summary>The element that shows the text.</summary>
    public virtual string DialogName => Name;

    public virtual void SetFont(int fontSize) => Context.AddInstruction(new InstructionDialogFont(DialogName, fontSize));

    public virtual void SetTextColor(Color color) => Context.AddInstruction(new InstructionDialogTextColor(DialogName, color));

    public virtual void SetTextAlignment(HorizontalAlignment horizontalAlignment, VerticalAlignment verticalAlignment) =>
        Context.AddInstruction(new InstructionDialogAlignment(DialogName, horizontalAlignment, verticalAlignment));

    public virtual void SetBackground(string? backgroundImage, Color? color) =>
        Context.AddInstruction(InstructionFactory.DialogBackground(DialogName, backgroundImage, color));

    /// <summary>Puts the text's element into the rectangle, a margin away from its edges.</summary>
    private protected void PlaceDialog(int margin) => Context.AddInstruction(
        new InstructionPosition(DialogName, Rectangle.X + margin, Rectangle.Y + margin),
        new InstructionSize(DialogName, Rectangle.Width - 2 * margin, Rectangle.Height - 2 * margin),
        CreateTextMargin(DialogName));

    /// <summary>Types a line and waits for the reader. The voice ends with the line.</summary>
    private protected void Say(string message, int waitDuration, string? voice, string? speakerElementName)
    {
        if (!string.IsNullOrEmpty(voice))
        {
            Context.AddInstruction(new InstructionAsync(new InstructionPlayVoice(voice, speakerElementName)));
        }

        Context.AddInstruction(
            new InstructionDialogMessage(DialogName, message, waitDuration),
            new InstructionWaitReaction(),
            string.IsNullOrEmpty(voice) ? new InstructionNone() : new InstructionStopSound(voice));
    }
}

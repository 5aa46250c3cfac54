namespace Pelvane.Drama.Generator;

/// <summary>A window for what is said, without the speaker's name.</summary>
public sealed class ConceptualMessageWindow : ConceptualWindow
{
    public ConceptualMessageWindow(string name, InstructionBuildingContext context, Rectangle rectangle, int margin, int order = MessageWindowOrderOffset)
        : base(name, context, rectangle)
    {
        Margin = margin;
        Context.AddInstruction(
            new InstructionElementAddition(ElementType.Dialog, Name),
            new InstructionVisibility(Name, false),
            new InstructionOrder(Name, order));
        PlaceDialog(margin);
    }

    /// <summary>Between the window and the edges of its rectangle.</summary>
    public int Margin { get; }

    /// <summary>Says a line and waits for the reader.</summary>
    /// <param name="message">The line.</param>
    /// <param name="waitDuration">For each letter, in milliseconds.</param>
    /// <param name="voice">The track that speaks it. It ends with the line.</param>
    public void Show(string message, int waitDuration, string? voice = null)
    {
        SetVisibility(true);
        Say(message, waitDuration, voice, null);
    }
}

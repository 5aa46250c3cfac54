using Pelvane.Drama.PrimitiveTypes;

namespace Pelvane.Drama.Generator;

/// <summary>A text in the middle of the whole stage.</summary>
public sealed class ConceptualNarration : ConceptualWindow
{
    public ConceptualNarration(string name, InstructionBuildingContext context, int order = NarrationOrderOffset)
        : base(name, context, new Rectangle(0, 0, context.Width, context.Height)) => Context.AddInstruction(
            new InstructionElementAddition(ElementType.Dialog, Name),
            new InstructionOpacity(Name, 0),
            new InstructionOrder(Name, order),
            new InstructionSize(Name, context.Width, context.Height),
            new InstructionDialogAlignment(Name, HorizontalAlignment.Center, VerticalAlignment.Center));

    /// <summary>Shows one text after the other and waits for the reader after each.</summary>
    /// <param name="messages">At least one.</param>
    /// <param name="messageWaitDuration">For each letter, in milliseconds.</param>
    /// <param name="fadeDuration">In which the narration comes and goes, and each text fades.</param>
    public void Narrate(IEnumerable<string> messages, int messageWaitDuration, int fadeDuration)
    {
        var texts = messages.ToList();
        Context.AddInstruction(
            new InstructionParallel(new InstructionDialogMessage(Name, texts.First(), messageWaitDuration), new InstructionOpacity(Name, 1, fadeDuration)),
            new InstructionWaitReaction());
        foreach (var text in texts.Skip(1))
        {
            Context.AddInstruction(new InstructionDialogMessage(Name, text, messageWaitDuration, fadeDuration), new InstructionWaitReaction());
        }

        Context.AddInstruction(new InstructionOpacity(Name, 0, fadeDuration));
    }
}

namespace Pelvane.Drama.Generator;

/// <summary>A text over the whole stage.</summary>
public sealed class ConceptualNarration : ConceptualWindow
{
    public ConceptualNarration(string name, InstructionBuildingContext context)
        : base(name, name, context) => Context.AddInstruction(
            new InstructionElementAddition(ElementType.Dialog, Name),
            new InstructionOpacity(Name, 0),
            new InstructionOrder(Name, NarrationOrderOffset),
            new InstructionSize(Name, context.Width, context.Height));

    /// <summary>Shows one text after the other and waits for the reader after each.</summary>
    public void Narrate(IEnumerable<string> messages, int fadeDuration)
    {
        var isFirst = true;
        foreach (var message in messages)
        {
            Context.AddInstruction(
                new InstructionDialogMessage(Name, message, EffectDuration: isFirst ? 0 : fadeDuration),
                new InstructionOpacity(Name, 1, isFirst ? fadeDuration : 0),
                new InstructionWaitReaction());
            isFirst = false;
        }

        Context.AddInstruction(new InstructionOpacity(Name, 0, fadeDuration));
    }
}

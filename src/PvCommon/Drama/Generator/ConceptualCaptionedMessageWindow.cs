using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Generator;

/// <summary>The window for what is said, with the speaker's name on its upper edge.</summary>
public sealed class ConceptualCaptionedMessageWindow : ConceptualWindow
{
    /// <summary>The state of the window once the reader has gone on.</summary>
    public const string Read = "Read";

    private const int CaptionHeight = 50;

    public ConceptualCaptionedMessageWindow(string name, InstructionBuildingContext context, Rectangle place)
        : base(name, name + ".Dialog", context)
    {
        CaptionName = name + ".Caption";
        Context.AddInstruction(
            new InstructionElementAddition(ElementType.Panel, Name),
            new InstructionVisibility(Name, false),
            new InstructionOrder(Name, MessageWindowOrderOffset),
            new InstructionElementAddition(ElementType.Dialog, CaptionName, Name),
            new InstructionPosition(CaptionName, place.X, place.Y - CaptionHeight),
            new InstructionSize(CaptionName, place.Width / 2, CaptionHeight),
            new InstructionOrder(CaptionName, 1),
            new InstructionElementAddition(ElementType.Dialog, DialogName, Name),
            new InstructionPosition(DialogName, place.X, place.Y),
            new InstructionSize(DialogName, place.Width, place.Height));
    }

    private string CaptionName { get; }

    public void SetCaptionFont(int fontSize) => Context.AddInstruction(new InstructionDialogFont(CaptionName, fontSize));

    public void SetCaptionTextColor(Color color) => Context.AddInstruction(new InstructionDialogTextColor(CaptionName, color));

    public void SetCaptionBackground(string image, Color color) => Context.AddInstruction(new InstructionDialogBackground(CaptionName, image, color));

    public void SetVisibility(bool isVisible) => Context.AddInstruction(new InstructionVisibility(Name, isVisible));

    public void Shake(double distance, int duration) => Context.AddInstruction(new InstructionShake(Name, distance, duration));

    public void Fade(double opacity, int duration) => Context.AddInstruction(new InstructionOpacity(Name, opacity, duration));

    /// <summary>Says a line and waits for the reader.</summary>
    /// <param name="speaker">The name on the window; none for a line that nobody says.</param>
    /// <param name="message">The line.</param>
    /// <param name="letterDuration">For each letter, in milliseconds.</param>
    /// <param name="voice">The track that speaks it. It ends with the line.</param>
    public void Show(string? speaker, string message, int letterDuration, string? voice)
    {
        var hasSpeaker = !string.IsNullOrEmpty(speaker);
        Context.AddInstruction(
            new InstructionVisibility(Name, true),
            new InstructionVisibility(CaptionName, hasSpeaker),
            hasSpeaker ? new InstructionDialogMessage(CaptionName, speaker!) : new InstructionNone(),
            voice is null ? new InstructionNone() : new InstructionAsync(new InstructionPlaySound(voice)),
            new InstructionDialogMessage(DialogName, message, letterDuration),
            new InstructionWaitReaction(),
            new InstructionState(DialogName, Read),
            voice is null ? new InstructionNone() : new InstructionStopSound(voice));
    }
}

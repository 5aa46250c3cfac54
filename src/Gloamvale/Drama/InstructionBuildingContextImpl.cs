using GeneratedCommon.Drama;
using Pelvane.Drama;
using Pelvane.Drama.Generator;

namespace Pelvane.Gloamvale;

/// <summary>The game's stage: a window below, three places for actors above it, and choices and the narration over them.</summary>
public sealed class InstructionBuildingContextImpl(int width, int height) : InstructionBuildingContext(width, height)
{
    // The portraits reach a little behind the window.
    private const int HiddenPortraitHeight = 38;
    private const int ChoiceHeight = 92;
    private const int ChoiceSpace = 24;

    public ConceptualPortrait LeftPortrait { get; private set; } = null!;

    public ConceptualPortrait CenterPortrait { get; private set; } = null!;

    public ConceptualPortrait RightPortrait { get; private set; } = null!;

    public ConceptualBranch Branch { get; private set; } = null!;

    public ConceptualCaptionedMessageWindow MessageWindow { get; private set; } = null!;

    public ConceptualNarration Narration { get; private set; } = null!;

    public IEnumerable<ConceptualPortrait> Portraits => [LeftPortrait, CenterPortrait, RightPortrait];

    public override IEnumerable<ConceptualElement> Elements => [.. Portraits, MessageWindow, Narration];

    public ConceptualPortrait? GetPortrait(PortraitAlignment alignment) => Portraits.FirstOrDefault(portrait => portrait.Alignment == alignment);

    internal ConceptualPortrait RequirePortrait(PortraitAlignment alignment) =>
        GetPortrait(alignment) ?? throw new ArgumentException($"The stage has no place \"{alignment}\" for an actor.", nameof(alignment));

    /// <summary>Lets the actor in one place speak and the others listen.</summary>
    internal void Focus(PortraitAlignment alignment)
    {
        var speaker = RequirePortrait(alignment);
        AddInstruction(speaker.Focus(), new InstructionState(speaker.ImageName, SpeakerLight.Speaking));
        foreach (var listener in Portraits.Except([speaker]))
        {
            AddInstruction(listener.Unfocus(), new InstructionState(listener.ImageName, SpeakerLight.Listening));
        }
    }

    /// <summary>Says a line, waits for the reader and takes away the sign that waits for him.</summary>
    internal void Say(string? name, string line, int letterDuration, string? voice)
    {
        MessageWindow.Show(name, line, letterDuration, voice);
        AddInstruction(new InstructionState(MessageWindow.DialogName, WaitingMotion.Read));
    }

    protected override void InitializeElements()
    {
        var windowTop = Height - (int)(Height * 0.3);
        var (portraitWidth, portraitHeight) = (Width / 2, (int)(Height * 0.3333));
        MessageWindow = new ConceptualCaptionedMessageWindow(nameof(MessageWindow), this, new Rectangle(0, windowTop, Width, Height - windowTop), 0);
        RightPortrait = CreatePortrait(PortraitAlignment.Right, Width - portraitWidth);
        LeftPortrait = CreatePortrait(PortraitAlignment.Left, 0);
        CenterPortrait = CreatePortrait(PortraitAlignment.Center, (Width - portraitWidth) / 2);
        Branch = new ConceptualBranch(nameof(Branch), this, new Rectangle(0, 0, Width, windowTop), Width * 4 / 5, ChoiceHeight, ChoiceSpace);
        Narration = new ConceptualNarration(nameof(Narration), this);

        ConceptualPortrait CreatePortrait(PortraitAlignment alignment, int x) =>
            new($"{alignment}Portrait", this, new Rectangle(x, windowTop - portraitHeight + HiddenPortraitHeight, portraitWidth, portraitHeight), alignment);
    }
}

using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Generator;

/// <summary>
/// A stage that collects the steps of a section in groups: steps of a group follow each other, and all groups start together.
/// Nobody waits for its music and sounds.
/// </summary>
public abstract class InstructionBuildingContext
{
    private readonly List<Instruction> _instructions = [];
    private readonly List<Instruction> _submittedInstructions = [];

    protected InstructionBuildingContext(int width, int height)
    {
        (Width, Height) = (width, height);
        AddInstruction(new InstructionBackgroundColor(new Color(0, 0, 0, 0)), new InstructionBackgroundImageOpacity(0));
        InitializeElements();
    }

    public int Width { get; }

    public int Height { get; }

    public abstract IEnumerable<ConceptualElement> Elements { get; }

    public void ShakeDisplay(double distance, bool isWaitReactionAfterEffect = false, int duration = 0) =>
        AddEffect(InstructionFactory.Shake(distance, duration), isWaitReactionAfterEffect);

    public void FadeDisplay(double value, bool isWaitReactionAfterEffect = false, int duration = 0) =>
        AddEffect(InstructionFactory.Fade(value, duration), isWaitReactionAfterEffect);

    public void SetBackgroundColor(Color? color, int duration = 0) => AddInstruction(new InstructionBackgroundColor(color, duration));

    /// <summary>The old picture fades before the new one comes.</summary>
    public void SetBackgroundImage(string? image, int duration = 0)
    {
        if (image is null)
        {
            AddInstruction(new InstructionBackgroundImageOpacity(0, duration), new InstructionBackgroundImage(null));
            return;
        }

        AddInstruction(
            new InstructionBackgroundImageOpacity(0, duration / 2),
            new InstructionBackgroundImage(image),
            new InstructionBackgroundImageOpacity(1, duration / 2));
    }

    public void PlayMusic(string audio, int? loopCount = null, double? volume = null, int fadeDuration = 0) =>
        AddAsync(new InstructionPlayBgm(audio, loopCount, volume, fadeDuration));

    public void StopMusic(int fadeDuration = 0) => AddAsync(new InstructionStopBgm(fadeDuration));

    public void PlaySound(string audio, int? loopCount = null, double? volueme = null, int fadeDuration = 0) =>
        AddAsync(new InstructionPlaySound(audio, loopCount, volueme, fadeDuration));

    public void StopSound(string audio, int fadeDuration = 0) => AddAsync(new InstructionStopSound(audio, fadeDuration));

    public void StopAllSounds(int fadeDuration = 0) => AddAsync(new InstructionStopAllSounds(fadeDuration));

    public void Exit() => AddInstruction(new InstructionExit());

    public void LoadSection(string? sectionIdentifier) => AddInstruction(new InstructionLoadProcedure(sectionIdentifier));

    /// <summary>Closes the present group.</summary>
    public void Submit()
    {
        if (_instructions.Count > 0)
        {
            _submittedInstructions.Add(new InstructionSequential([.. _instructions]));
            _instructions.Clear();
        }
    }

    /// <summary>All groups since the last call, as one step.</summary>
    internal Instruction Build()
    {
        Submit();
        var instruction = new InstructionParallel([.. _submittedInstructions]);
        _submittedInstructions.Clear();
        return instruction;
    }

    internal void AddEffect(Instruction effect, bool waitsForTap) => AddInstruction(waitsForTap ? [effect, new InstructionWaitReaction()] : [effect]);

    protected internal void AddInstruction(params ReadOnlySpan<Instruction> instructions) => _instructions.AddRange(instructions);

    /// <summary>Creates the <see cref="Elements"/>. It runs before the body of a derived constructor.</summary>
    protected abstract void InitializeElements();

    private void AddAsync(Instruction instruction) => AddInstruction(new InstructionAsync(instruction));
}

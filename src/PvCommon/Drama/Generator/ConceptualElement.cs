namespace Pelvane.Drama.Generator;

/// <summary>Something that scenes speak of as one thing. It says what has to happen to the elements of which it consists.</summary>
public abstract class ConceptualElement(string name, InstructionBuildingContext context)
{
    public const int BackgroundOrderOffset = 0;
    public const int ActorOrderOffset = 100;
    public const int MessageWindowOrderOffset = 200;
    public const int CaptionOrderOffset = 300;
    public const int BranchOrderOffset = 1000;
    public const int NarrationOrderOffset = 2000;

    public string Name { get; } = name;

    protected InstructionBuildingContext Context { get; } = context;

    /// <summary>The element that holds all that can be seen of this.</summary>
    protected virtual string ElementName => Name;

    public virtual void SetVisibility(bool isVisibyle) => Context.AddInstruction(new InstructionVisibility(ElementName, isVisibyle));

    public virtual void Shake(double distance, bool isWaitReactionAfterEffect = false, int duration = 0) =>
        Context.AddEffect(InstructionFactory.Shake(ElementName, distance, duration), isWaitReactionAfterEffect);

    public virtual void Fade(double opacity, bool isWaitReactionAfterEffect = false, int duration = 0) =>
        Context.AddEffect(InstructionFactory.Fade(ElementName, opacity, duration), isWaitReactionAfterEffect);

    /// <summary>The usual room around the text of a window or a button.</summary>
    private protected static Instruction CreateTextMargin(string dialogName) => new InstructionDialogMargin(dialogName, 20, 10, 20, 10);
}

namespace Pelvane.Drama.Generator;

/// <summary>Something that scenes speak of as one thing. It says what has to happen to the elements of which it consists.</summary>
public abstract class ConceptualElement(string name, InstructionBuildingContext context)
{
    public const int ActorOrderOffset = 100;
    public const int MessageWindowOrderOffset = 200;
    public const int BranchOrderOffset = 1000;
    public const int NarrationOrderOffset = 2000;

    public string Name { get; } = name;

    protected InstructionBuildingContext Context { get; } = context;
}

namespace Pelvane.Drama.Generator;

/// <summary>Collects the steps of a section in groups: steps of a group follow each other, and all groups start together.</summary>
public sealed class InstructionBuildingContext(int width, int height)
{
    private readonly List<Instruction> _instructions = [];
    private readonly List<Instruction> _submittedInstructions = [];

    /// <summary>Of the stage.</summary>
    public int Width { get; } = width;

    public int Height { get; } = height;

    public void AddInstruction(params ReadOnlySpan<Instruction> instructions) => _instructions.AddRange(instructions);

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
    public Instruction Build()
    {
        Submit();
        var instruction = new InstructionParallel([.. _submittedInstructions]);
        _submittedInstructions.Clear();
        return instruction;
    }
}

namespace Pelvane.Drama;

/// <summary>A step that changes one element.</summary>
public abstract record InstructionElement(string Name) : Instruction;

namespace Pelvane.Drama;

/// <summary>A part of a scene to which others can jump by its name. Without a width or a height, the stage keeps its own.</summary>
public sealed record Procedure(string? Name, int? Width, int? Height, Instruction Instruction)
{
    public Procedure(string? name, Instruction instruction)
        : this(name, null, null, instruction)
    {
    }
}

using Pelvane.Drama;

namespace Pelvane.Gloamvale;

public static class DramaExtensions
{
    /// <summary>Turns a scene of the tables into a script for a stage of this size.</summary>
    public static Pelvane.Drama.Drama ToGeneralDrama(this DramaLibretto libretto, string? title, int width, int height, GameSettingMasterDrama setting)
    {
        var generator = new InstructionGenerator(width, height, setting);
        return new(title,
        [
            new Procedure(null, width, height, generator.InitializationInstruction),
            .. libretto.Sections.Select(section => new Procedure(section.Identifier, width, height, generator.Generate(section))),
        ]);
    }
}

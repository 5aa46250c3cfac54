using Pelvane.Drama;

namespace Pelvane.Gloamvale;

public static class DramaExtensions
{
    /// <summary>How long a change usually takes, in milliseconds, for scripts that are written in code.</summary>
    public const int DefaultDuration = 300;

    /// <summary>Turns a scene of the tables into a script for a stage of this size.</summary>
    public static Pelvane.Drama.Drama ToGeneralDrama(this DramaLibretto libretto, string? title, int width, int height, GameSettingMasterDrama setting)
    {
        var generator = new InstructionGeneratorImpl(width, height, setting);
        return new(title,
        [
            new Procedure(null, width, height, generator.InitializationInstruction),
            .. libretto.Sections.Select(section => new Procedure(section.Identifier, width, height, generator.Generate(section))),
        ]);
    }
}

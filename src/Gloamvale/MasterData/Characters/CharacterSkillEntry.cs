using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class CharacterSkillEntry
{
    [Field(0)] public Skill Skill { get; set; }

    /// <summary>A weight among the character's entries.</summary>
    [Field(1)] public int Probability { get; set; }
}

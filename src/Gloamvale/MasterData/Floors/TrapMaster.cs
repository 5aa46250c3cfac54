using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Key = nameof(Id))]
public sealed partial class TrapMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public string Name { get; set; }

    [Field(2)] public string Description { get; set; }

    [Field(3)] public Skill? Skill { get; set; }

    /// <summary>In percent.</summary>
    [Field(4)] public int FireProbability { get; set; }

    /// <summary>The chance that it breaks once it has fired, in percent.</summary>
    [Field(5)] public int FailureProbability { get; set; }

    /// <summary>Its picture, which also tells what sort of trap it is.</summary>
    [Field(6)] public string ImageName { get; set; }

    [Field(7)] public string? Memo { get; set; }

    public SkillType SkillId => Skill?.Id ?? SkillType.None;
}

using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>An effect with its parameters, which each effect reads by position.</summary>
[Record(Key = nameof(Id))]
public sealed partial class Skill
{
    [Field(0)] public SkillType Id { get; set; }

    [Field(1)] public int[]? Values { get; set; }
}

namespace InGame;

/// <summary>Makes a monster stronger. It may happen far away.</summary>
public sealed class SkillAwakening(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.Awakening;

    protected override SkillWays Ways => SkillWays.Use;

    protected override bool IsSkipApplyEffectInOutOfScreen => true;
}

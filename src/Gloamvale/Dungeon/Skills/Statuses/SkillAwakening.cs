namespace InGame;

/// <summary>Makes a monster stronger. It may happen far away.</summary>
public sealed class SkillAwakening(Skill? skill, SkillOwner skillOwner) : SkillBoonBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.Awakening;

    protected override bool IsSkipApplyEffectInOutOfScreen => true;
}

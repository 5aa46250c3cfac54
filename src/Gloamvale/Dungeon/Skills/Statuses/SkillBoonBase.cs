namespace InGame;

/// <summary>Puts a status on whoever uses the skill, which is worth it only while the status isn't there.</summary>
public abstract class SkillBoonBase(Skill? skill, SkillOwner skillOwner) : SkillStatusBase(skill, skillOwner)
{
    protected sealed override SkillWays Ways => SkillWays.Use;

    public sealed override bool IsEffective(CharacterBase target) => !target.IsStatus(StatusType);
}

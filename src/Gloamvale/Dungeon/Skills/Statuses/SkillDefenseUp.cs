namespace InGame;

public sealed class SkillDefenseUp(Skill? skill, SkillOwner skillOwner) : SkillBoonBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.DefenseUp;

    protected override float Rest => 0.5f;
}

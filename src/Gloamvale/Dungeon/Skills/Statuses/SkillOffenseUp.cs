namespace InGame;

public sealed class SkillOffenseUp(Skill? skill, SkillOwner skillOwner) : SkillBoonBase(skill, skillOwner)
{
    protected override StatusType StatusType => StatusType.OffenseUp;

    protected override float Rest => 0.5f;
}

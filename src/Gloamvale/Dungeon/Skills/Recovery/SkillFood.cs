namespace InGame;

/// <summary>What fills the stomach.</summary>
public abstract class SkillFood(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public int SatietyValue => Value1;
}

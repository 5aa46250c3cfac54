namespace InGame;

/// <summary>Nothing protects from her lightning. What else she does to a fast player stands behind the damage.</summary>
public sealed class SkillMotherSlimeSkill(Skill? skill, SkillOwner skillOwner) : SkillCrownedSlimeBase(skill, skillOwner);

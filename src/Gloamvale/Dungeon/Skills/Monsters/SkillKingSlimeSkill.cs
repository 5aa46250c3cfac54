namespace InGame;

/// <summary>What else the king does to an invincible player stands behind the damage.</summary>
public sealed class SkillKingSlimeSkill(Skill? skill, SkillOwner skillOwner) : SkillCrownedSlimeBase(skill, skillOwner)
{
    public override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.Thunder;
}

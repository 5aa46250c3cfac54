/*
 * Supplies the ice attribute and an iceball, while the base class does the hitting.
 */
namespace InGame;

public sealed class SkillIceRod(Skill? skill, SkillOwner skillOwner) : SkillEffectballBase(skill, skillOwner)
{
    public override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.Ice;

    protected override ProcEffectball Ball => new ProcIceball();
}

/*
 * Adds a shot to the inherited hit: Use sends a fireball made with Value3 in the player's
 * direction, with the same damage function as Hit.
 */
using System.Collections;

namespace InGame;

/// <summary>A ball of fire.</summary>
public sealed class SkillFrontLineDamage(Skill? skill, SkillOwner skillOwner) : SkillEffectballBase(skill, skillOwner)
{
    public override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.Fire;

    protected override ProcEffectball Ball => new ProcFireball(Value3);

    public override IEnumerator Use(CharacterBase sender, MainSystem sys) =>
        Ball.Shoot((Player)sender, sender.Dir, MakeProcDamageFunc(sender, sys), sys);
}

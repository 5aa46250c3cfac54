/*
 * Shoots one iceball in the player's direction; the damage is drawn before the shot, and the
 * callback deals it to the target.
 */
using System.Collections;

namespace InGame;

public sealed class SkillCrystalIceFront(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.Ice;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var damage = DrawDamage(sys);
        yield return new ProcIceball().Shoot(
            (Player)sender, sender.Dir, target => DamageFixed(target, damage, sender, sys), sys);
    }
}

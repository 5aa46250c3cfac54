/*
 * Plays the whole flight first, then hits the enemies up to the wall one after another.
 */
using System.Collections;

namespace InGame;

/// <summary>A ball of fire that passes through everybody up to the wall.</summary>
public sealed class SkillCrystalFireballThrough(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.Fire;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var player = (Player)sender;
        var fireball = new ProcFireball(0);
        yield return fireball.ShootThroughAnimation(player, sys);
        foreach (var target in sys.CollectFrontEnemyThroughToWall(player.Loc, player.Dir))
        {
            // Each target gets its own draw, taken just before its hit, so two enemies in the line
            // can lose different amounts.
            var damage = DrawDamage(sys);
            yield return fireball.Hit(player, target, victim => DamageFixed(victim, damage, player, sys), sys);
        }
    }
}

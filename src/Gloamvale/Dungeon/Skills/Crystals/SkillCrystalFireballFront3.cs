/*
 * Shoots fireballs in the front directions side by side, leaving out a direction whose first enemy
 * is already the target of another ball.
 */
using System.Collections;

namespace InGame;

/// <summary>Up to three balls of fire; nobody is the target of two.</summary>
public sealed class SkillCrystalFireballFront3(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.Fire;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var player = (Player)sender;
        var seen = new HashSet<CharacterBase>();
        // A direction without an enemy stays in, so its ball still flies. Add returns false for an
        // enemy seen before, which drops that direction.
        var dirs = Array.FindAll(
            SkillTargets.GetFront3(player),
            dir => sys.FindFrontEnemy(player.Loc, dir, int.MaxValue).Target is not { } target || seen.Add(target));
        // Each ball's damage is drawn here, before the first one flies.
        yield return sys.Parallel(Array.ConvertAll(dirs, dir => Shoot(player, dir, DrawDamage(sys), sys)));
        player.PlayWalk();
    }

    private IEnumerator Shoot(Player player, Dir dir, int damage, MainSystem sys) =>
        new ProcFireball(0).Shoot(player, dir, target => DamageFixed(target, damage, player, sys), sys);
}

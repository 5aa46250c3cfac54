/*
 * Draws an amount for each neighbouring enemy and hands one gravity ball strike per enemy to
 * SkillTargets.RunAll. Without neighbours it ends at once.
 */
using System.Collections;

namespace InGame;

/// <summary>Crushes everybody next to the player, in metal or not.</summary>
public sealed class SkillCrystalAroundDamage(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override SkillDamageAttribute DamageAttributes => SkillDamageAttribute.MetalBodyDefenseBreak;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var targets = SkillTargets.SortByPlace(sys.CollectNeighborEnemies(sender.Loc));
        if (targets.Length > 0)
        {
            yield return SkillTargets.RunAll(
                Array.ConvertAll(targets, target => Strike(sender, target, DrawDamage(sys), sys)), sys);
        }
    }

    /// <summary>
    /// The amount is already drawn, but the lambda holds DamageFixed back until the ball reaches
    /// its damage frame.
    /// </summary>
    private IEnumerator Strike(CharacterBase sender, Enemy target, int damage, MainSystem sys) =>
        GravityBall.Strike(target, () => DamageFixed(target, damage, sender, sys), sys);
}

/*
 * Runs the shared blast to its end, then applies HalfSpeed with Value3 to the enemies next to the
 * sender.
 */
using System.Collections;

namespace InGame;

/// <summary>Whoever survives the explosion next to the player is slower afterwards.</summary>
public sealed class SkillCrystalDestructAndHalfSpeed(Skill? skill, SkillOwner skillOwner)
    : SkillCrystalDestructBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        yield return DestructInternal(sender, sys);
        // Collected only after the blast, so an enemy that it took off the floor isn't slowed.
        var survivors = SkillTargets.SortByPlace(sys.CollectNeighborEnemies(sender.Loc));
        yield return sys.Parallel(Array.ConvertAll(
            survivors, enemy => UseOther(SkillType.HalfSpeed, [Value3], enemy, sys)));
    }
}

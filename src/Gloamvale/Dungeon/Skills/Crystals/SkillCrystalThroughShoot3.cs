/*
 * Flies three arrows first, then hits the enemies on their lines one by one, nearest first.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Three arrows that pass through everybody and through rock.</summary>
public sealed class SkillCrystalThroughShoot3(Skill? skill, SkillOwner skillOwner) : SkillCrystalArrowBase(skill, skillOwner)
{
    /// <summary>
    /// How many cells each arrow flies in the animation; the hits are found separately and don't
    /// depend on it.
    /// </summary>
    private const int OutOfSight = 100;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var player = (Player)sender;
        sys.Play(SoundEffects.PlayerShotArrow);
        Dir[] dirs = [player.Dir, player.Dir.Clockwise(1), player.Dir.Anticlockwise(1)];
        yield return sys.Parallel(Array.ConvertAll(dirs, dir => ProcPlayerShoot.ShootArrowAnimation(
            player, player.Loc.Forward(dir, OutOfSight), isHit: false, dir, ArrowImageId)));
        player.PlayWalk();

        // Distinct keeps an enemy that lies on two lines from being hit twice.
        var targets = dirs.SelectMany(dir => sys.CollectFrontEnemyThroughToEdge(player.Loc, dir))
            .Distinct()
            .OrderBy(target => target.Loc.SquareDistance(player.Loc));
        // The list is fixed before the first hit, so enemies that a hit moves or removes don't
        // change it.
        foreach (var target in targets.ToArray())
        {
            yield return Hit(player, target, sys);
        }
    }
}

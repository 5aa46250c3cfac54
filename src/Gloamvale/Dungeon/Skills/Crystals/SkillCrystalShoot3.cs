/*
 * Finds the first enemy in each front direction, drops a repeated target, then flies the arrows
 * side by side. Each arrow's hit follows its own flight.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Three arrows, each for the first in its way. Nobody is hit by two.</summary>
public sealed class SkillCrystalShoot3(Skill? skill, SkillOwner skillOwner) : SkillCrystalArrowBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var player = (Player)sender;
        sys.Play(SoundEffects.PlayerShotArrow);
        var lines = Array.ConvertAll(
            SkillTargets.GetFront3(player), dir => sys.FindFrontEnemy(player.Loc, dir, int.MaxValue));
        for (var i = 1; i < lines.Length; i++)
        {
            // Each line is compared with the one before it; when both found the same enemy, the
            // later one gives it up.
            if (lines[i].Target == lines[i - 1].Target)
            {
                // Only the target is cleared. Destination and direction stay, so the arrow still
                // flies, but as a miss without damage.
                lines[i] = lines[i] with { Target = null };
            }
        }

        yield return sys.Parallel(Array.ConvertAll(lines, line => ShootSingle(player, line, sys)));
        player.PlayWalk();
    }

    private IEnumerator ShootSingle(Player player, FindFrontResult line, MainSystem sys)
    {
        yield return ProcPlayerShoot.ShootArrowAnimation(
            player, line.DestinationLoc, isHit: line.Target is not null, line.Dir, ArrowImageId);
        if (line.Target is { } target)
        {
            yield return Hit(player, target, sys);
        }
    }
}

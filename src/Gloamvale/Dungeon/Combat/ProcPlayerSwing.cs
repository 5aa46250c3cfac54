/*
 * Plays the player's swing and, if an undiscovered trap in front is within reach, uncovers it
 * after the wait for HitFrame instead of at the end; the routine then waits for the animation and
 * returns to the walking pose.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>The player strikes at nobody, which may uncover a trap.</summary>
public static class ProcPlayerSwing
{
    private const int HitFrame = 7;

    public static IEnumerator Run(Player player, MainSystem sys)
    {
        var trap = sys.FindFieldTrap(player.Front());
        sys.Play(SoundEffects.PlayerWeaponSwing);
        player.PlayAttack();
        if (trap is { IsDiscovered: false } && player.IsReachAttack(player.Dir, sys.Floor))
        {
            yield return player.WaitAnimation(HitFrame);
            FindOutTrap(player, trap, sys);
        }

        yield return player.WaitAnimation();
        player.PlayWalk();
    }

    private static void FindOutTrap(Player player, FieldTrap fieldTrap, MainSystem sys)
    {
        // OnDiscovered may change Visible, so the old value is read first: only a trap that turns
        // from hidden to visible goes on.
        var wasVisible = fieldTrap.Visible;
        fieldTrap.OnDiscovered(player.IsBlindness);
        if (wasVisible || !fieldTrap.Visible)
        {
            return;
        }

        if (fieldTrap.IsSpike || fieldTrap.IsPit)
        {
            fieldTrap.PlayOff();
        }

        sys.UpdateFieldTrapVisible();
    }
}

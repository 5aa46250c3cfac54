/*
 * Supplies the touch of the stealing crystal: a sound, the player's attack motion and the target's
 * flinch.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed class SkillCrystalStealItemAndWarp(Skill? skill, SkillOwner skillOwner) : SkillCrystalStealBase(skill, skillOwner)
{
    /// <summary>Who is awake flinches, but isn't hurt.</summary>
    protected override IEnumerator Touch(Player player, Enemy target, MainSystem sys)
    {
        sys.Play(SoundEffects.EnemySteal);
        yield return CharacterUtils.DirectAttackAnimation(player, sys);
        // A target in a sleep status skips the flinch, and the player still returns to the walk
        // animation below.
        if (!target.IsStatusSleepFamily())
        {
            yield return target.ActionDamage(target.Dir, isWakeUpDeepSleep: false);
        }

        yield return CharacterUtils.RestoreWalk(player);
    }
}

/*
 * Removes the status given to the constructor. IsValidApply accepts just a player who has it, and
 * Apply plays the lowering effect.
 */
using System.Collections;

namespace InGame;

/// <summary>Takes a status from the player that stands in a monster's way.</summary>
public sealed class SkillBreadPursuerDispelStatus(Skill? skill, SkillOwner skillOwner, StatusType dispelStatusType)
    : SkillBase(skill, skillOwner)
{
    public override bool IsValidApply(Player player, Loc playerNextLoc) => player.IsStatus(dispelStatusType);

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sender.PlaySkill(sender.Toward(target));
        yield return sys.Parallel(Utils.DelayThen(1, sender.PlayWalk), SSEffect.Lower(target));
        // Comes after the parallel wait, so the status lasts until the effect is over.
        target.RemoveStatus(dispelStatusType);
    }
}

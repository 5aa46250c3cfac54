/*
 * Merges the sender with a neighboring monster into the one whose id is Value1. Apply lets the
 * sender leap onto the target, then Fuse swaps both for the new monster behind smoke.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Two slimes become a stronger monster.</summary>
public sealed class SkillSwordSlimeFusion(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        // The target has to be next to the sender and still be the enemy on its cell, or nothing
        // happens.
        if (!sender.Loc.IsNeighbor(target.Loc) || sys.FindEnemy(target.Loc) != target)
        {
            yield break;
        }

        // The leaping slime stays before the other one.
        var z = sender.Row >= target.Row
            ? CharacterUtils.GetAttackPositionZ(sender)
            : target.Loc.ToPosition().Z - SSCharacter.GetThresholdZ();
        sender.PlaySkill(sender.Dir);
        sys.Play(SoundEffects.EnemyBodyAttack);
        yield return CAction.Move(sender, 0.2f, Utils.SubstituteZ(target.ActualPosition, z));
        yield return new WaitForSeconds(0.23f);
        yield return sys.Parallel(SSEffect.Smoke(target.ActualPosition), Fuse(sender, target, sys));
    }

    private IEnumerator Fuse(Enemy sender, CharacterBase target, MainSystem sys)
    {
        sys.Play(SoundEffects.EnemySlimeFusion);
        yield return new WaitForSeconds(0.2f);
        // Hides the sender at once, though it is removed only at the end.
        sender.SetAlpha(0);
        // The target leaves first, as the new monster is placed on its cell.
        target.OnDied(DeathCauseType.System, isItemDropPromised: false, sys);
        // If no monster could be placed, just the message is left out.
        if (sys.PlaceEnemy(Value1, target.Loc, target.Dir, isActImmediately: false) is { } fused)
        {
            sys.MessageFormat(TermDefinition.DungeonPage.SkillSwordSlimeFusionFormat, sender.Name, fused.Name);
        }

        yield return new WaitForSeconds(0.5f);
        sender.OnDied(DeathCauseType.System, isItemDropPromised: false, sys);
    }
}

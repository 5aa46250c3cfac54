/*
 * Replaces the monster by another one on the same cell, facing the same way. Apply starts the
 * smoke, and Transform makes the exchange behind it at a later frame of the same pose.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>The monster turns into another one of the floor.</summary>
public sealed class SkillRaccoonTransformation(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int SmokeFrame = 6;
    private const int TransformationFrame = 16;

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        yield return sender.StartSkill(SmokeFrame);
        yield return sys.Parallel(SSEffect.Smoke(sender.ActualPosition), Transform(sender, sys));
    }

    private static IEnumerator Transform(Enemy sender, MainSystem sys)
    {
        yield return sender.WaitAnimation(TransformationFrame);
        var id = sys.PickUpEnemyTransformationId(
            master => master.Id == sender.Id || Enemy.IsGhostKind(master), onlyFloorPopup: true);
        // With nothing to turn into, the monster keeps its shape and walks on.
        if (id is null)
        {
            yield return sender.RestoreWalkAnimation();
            yield break;
        }

        // The old monster goes first because the new one takes its cell. Its Loc and Dir are still
        // read afterwards.
        sender.OnDied(DeathCauseType.System, isItemDropPromised: false, sys);
        sys.PlaceEnemy(id.Value, sender.Loc, sender.Dir, isActImmediately: false);
        sys.Play(SoundEffects.EffectTransformation);
    }
}

/*
 * Poisons the target as the side effect of a blow. NeedsApplySideEffect draws the guard once and
 * keeps it in _isPoisonGuarded, so that the effect and the outcome, which are asked for later,
 * agree.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Randoms;

namespace InGame;

/// <summary>A poisonous blow.</summary>
public sealed class SkillSideEffectPoison(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private bool _isPoisonGuarded;

    public override bool IsSideEffect => true;

    public override bool NeedsApplySideEffect(CharacterBase target, RandomBase random)
    {
        // A target already poisoned is passed over without a new draw.
        if (target.IsStatus(StatusType.PersistentPoison))
        {
            return false;
        }

        _isPoisonGuarded = target.DrawStatusAilmentGuardProbability(StatusType.PersistentPoison, random);
        // True even when guarded, because ApplySideEffect still has to tell of the guard.
        return true;
    }

    public override IEnumerator PlaySideEffect(CharacterBase target, MainSystem sys)
    {
        if (!_isPoisonGuarded)
        {
            sys.Play(SoundEffects.EffectStatusPoison);
            yield return SSEffect.PersistentPoison(target);
        }
    }

    public override IEnumerator ApplySideEffect(CharacterBase target, MainSystem sys)
    {
        // An enemy without Hp left gets neither the poison nor a message.
        if (target is Enemy { Hp: <= 0 })
        {
            yield break;
        }

        if (_isPoisonGuarded)
        {
            yield return sys.MessageFormatWithWait(TermDefinition.DungeonPage.GuardPoison, target.Name);
            yield break;
        }

        sys.Play(SoundEffects.PlayerMagicalAttack);
        target.ApplyStatus(StatusType.PersistentPoison, new StatusParams(Values));
        yield return LogApplyStatus(target, StatusType.PersistentPoison, sys);
    }
}

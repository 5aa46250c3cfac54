/*
 * Curses a piece of equipment as the side effect of a blow. NeedsApplySideEffect must come first,
 * since it draws the item that PlaySideEffect shows and ApplySideEffect curses, and
 * _targetEquipment carries it between them.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Randoms;

namespace InGame;

/// <summary>A blow that also curses something that the player wears.</summary>
public sealed class SkillSideEffectCurseEquipment(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    // What the next blow will curse. Without one the player is protected.
    private DungeonItem? _targetEquipment;

    public override bool IsSideEffect => true;

    public override bool NeedsApplySideEffect(CharacterBase target, RandomBase random)
    {
        if (target is not Player player || !player.CanCurseEquipment())
        {
            return false;
        }

        // Null stands for a successful guard and also for a choice that finds nothing. The method
        // still returns true, so that ApplySideEffect can report the guard.
        _targetEquipment = player.Guard(AbilityType.NoEffectCurse, random)
            ? null
            : player.ChooseCurseTargetEquipmentOrNull(random);
        return true;
    }

    public override IEnumerator PlaySideEffect(CharacterBase target, MainSystem sys)
    {
        if (_targetEquipment is not { } item)
        {
            yield break;
        }

        sys.Play(SoundEffects.EffectBadness);
        // The lambda holds the item itself, so the delayed message doesn't depend on the field.
        yield return sys.Parallel(SSEffect.Curse(target), Utils.DelayThen(1, () =>
        {
            sys.MessageFormat(TermDefinition.DungeonPage.GotCursedMessageFormat, item.DisplayNameWithColor);
            sys.Play(SoundEffects.PlayerEquipmentCursed);
        }));
    }

    public override IEnumerator ApplySideEffect(CharacterBase target, MainSystem sys)
    {
        if (_targetEquipment is null)
        {
            yield return sys.MessageFormatWithWait(TermDefinition.DungeonPage.GuardCurse, target.Name);
        }

        _targetEquipment?.SetCurse();
    }
}

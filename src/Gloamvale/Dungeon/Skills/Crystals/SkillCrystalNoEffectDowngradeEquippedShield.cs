/*
 * Gives the equipped shield a temporary ability against downgrading, reports it and plays the
 * rising effect. Without a shield, or for a sender who isn't the player, it ends with no message.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Protects the shield from rust for the rest of the run.</summary>
public sealed class SkillCrystalNoEffectDowngradeEquippedShield(Skill? skill, SkillOwner skillOwner)
    : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        if (sender is not Player { EquippedShield: { } shield })
        {
            yield break;
        }

        var ability = new Ability(AbilityType.NoEffectDowngradeEquippedShield, 100);
        shield.SetTemporaryAbility(ability);
        // The text is made from the same ability object that the shield received, so the two
        // agree.
        sys.MessageFormat(
            TermDefinition.SkillCrystal.NoEffectDowngradeEquippedShieldFormat,
            shield.DisplayNameWithColor,
            ability.GetAbilityText(isDetail: true).ToRichText(ColorConstants.BonusAbilityColor));
        sys.Play(SoundEffects.EffectStatusRise);
        yield return SSEffect.Rise(sender);
    }
}

/*
 * Strengthens the item that GetEquipment picks. A missing item, one that can't be upgraded and a
 * failed upgrade all end in the same message.
 */
using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Strengthens something that the player wears, and frees it from a curse.</summary>
public abstract class SkillUpgradeEquippedItemBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public sealed override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        if (sender is not Player player)
        {
            yield break;
        }

        var item = GetEquipment(player);
        var oldName = item?.DisplayNameWithColor;
        // A missing item gives null, which isn't true, so UpgradeStrength isn't called. The amount
        // is Value3 if IsFire accepts Value2, otherwise Value1.
        if (item?.CanUpgradeStrength() != true || !item.UpgradeStrength(sys.IsFire(Value2) ? Value3 : Value1))
        {
            sys.Message(TermDefinition.DungeonPage.NothingHappened);
            yield break;
        }

        sys.Play(SoundEffects.EffectGoodness);
        sys.MessageFormat(TermDefinition.DungeonPage.SkillUpgradeEquippedItemBaseFormat, oldName, item.DisplayNameWithColor);
        // Reached only after a successful upgrade, so a failed one leaves the curse.
        if (item.IsCursed)
        {
            item.RemoveCurse();
            sys.Msg.RemoveCurse(item.DisplayNameWithColor);
        }

        yield return new WaitForSeconds(0.7f);
    }

    protected abstract DungeonItem? GetEquipment(Player player);
}

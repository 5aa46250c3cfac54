/*
 * Lowers the value of equipment that the player wears. Use aims at the sender and Apply at the
 * target; both lead to Run, which ignores anyone but the player, calls the derived class's
 * Downgrade and logs the result. The helpers for weapon and shield meet in DowngradeInternal.
 */
using System.Collections;
using PvCommon.Randoms;

namespace InGame;

/// <summary>Lets something rust that the player wears.</summary>
public abstract class SkillDowngradeEquippedItemBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    /// <summary>Whether the player only hears of real rust.</summary>
    protected virtual bool IsFailureSilent => false;

    public sealed override IEnumerator Use(CharacterBase sender, MainSystem sys) => Run(sender, sys);

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys) => Run(target, sys);

    protected abstract DowngradingEquipmentResult Downgrade(Player player, MainSystem sys);

    protected IEnumerator Run(CharacterBase target, MainSystem sys)
    {
        if (target is not Player player)
        {
            yield break;
        }

        var result = Downgrade(player, sys);
        // A silent failure skips LogResult as a whole, so its pause is gone too.
        if (!IsFailureSilent || result.Type == DowngradingEquipmentResultType.Downgraded)
        {
            yield return result.LogResult(sys);
        }
    }

    /// <summary>
    /// The player's own method goes along as a delegate, so DowngradeInternal can treat weapon and
    /// shield alike.
    /// </summary>
    protected DowngradingEquipmentResult DowngradeEquippedWeapon(Player player, MainSystem sys) =>
        DowngradeInternal(player.EquippedWeapon, player.DowngradeEquippedWeapon, sys);

    protected DowngradingEquipmentResult DowngradeEquippedShield(Player player, MainSystem sys) =>
        DowngradeInternal(player.EquippedShield, player.DowngradeEquippedShield, sys);

    /// <summary>A choice between the two takes its draw even when the player wears only one of them.</summary>
    protected DowngradingEquipmentResult DowngradeEquippedWeaponOrShield(Player player, MainSystem sys)
    {
        // Holds only methods whose item is worn; none of them runs before the choice is made.
        List<Func<Player, MainSystem, DowngradingEquipmentResult>> candidates = [];
        if (player.EquippedWeapon is not null)
        {
            candidates.Add(DowngradeEquippedWeapon);
        }

        if (player.EquippedShield is not null)
        {
            candidates.Add(DowngradeEquippedShield);
        }

        // With nothing worn there is no draw, and the result is the default one.
        return candidates.Count == 0 ? default : candidates.Choose(sys.Random)(player, sys);
    }

    private DowngradingEquipmentResult DowngradeInternal(
        DungeonItem? item, Func<int, int, RandomBase, DowngradingEquipmentResultType> downgrade, MainSystem sys)
    {
        if (item is null)
        {
            return default;
        }

        // Read before the downgrade, so the message can name the item as it was.
        var name = MessageManager.MessageItemName(item);
        var limit = sys.DungeonSettingMaster.EquipmentCorrectionValueLowerLimit;
        // The delegate gets Value1 and the lower limit, and its return value says what became of
        // the item.
        return new DowngradingEquipmentResult(downgrade(Value1, limit, sys.Random), name);
    }
}

/*
 * Gives the base class the downgrade of the equipped shield as an additional skill, with failures
 * set to be silent.
 */
namespace InGame;

public sealed class SkillAdditionalDowngradeShieldAttack(Skill? skill, SkillOwner skillOwner)
    : SkillDowngradeEquippedItemBase(skill, skillOwner)
{
    public override bool IsAdditional => true;

    protected override bool IsFailureSilent => true;

    protected override DowngradingEquipmentResult Downgrade(Player player, MainSystem sys) => DowngradeEquippedShield(player, sys);
}

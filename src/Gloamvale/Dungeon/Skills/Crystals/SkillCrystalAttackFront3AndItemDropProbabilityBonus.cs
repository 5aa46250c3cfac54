using Pelvane.Gloamvale;

namespace InGame;

/// <summary>Whoever is hit leaves an item behind more often.</summary>
public sealed class SkillCrystalAttackFront3AndItemDropProbabilityBonus(Skill? skill, SkillOwner skillOwner)
    : SkillCrystalWideSlashBase(skill, skillOwner)
{
    public int ItemDropProbabilityBonus => Value3;

    protected override void OnHit(Enemy target) => target.ApplyStatus(
        StatusType.ItemDropProbabilityBonus, new StatusParams([Status.MaximumEffectiveTurns, ItemDropProbabilityBonus]));
}

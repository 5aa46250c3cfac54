/*
 * Borrows the slash of SkillCrystalAttackFront3 and passes OnHit along, which marks whoever is hit
 * with Value3 as the drop bonus.
 */
using System.Collections;

namespace InGame;

/// <summary>A wide slash. Whoever is hit leaves an item behind more often.</summary>
public sealed class SkillCrystalAttackFront3AndItemDropProbabilityBonus(Skill? skill, SkillOwner skillOwner)
    : SkillBase(skill, skillOwner)
{
    public float DamageFactor => Value1 / 100f;

    public int EffectType => Value2;

    public int ItemDropProbabilityBonus => Value3;

    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => SkillCrystalAttackFront3.Exec(sender, DamageFactor, EffectType, OnHit, sys);

    /// <summary>
    /// Runs before the damage, so an enemy killed by this very blow already carries the bonus.
    /// </summary>
    private void OnHit(Enemy target) => target.ApplyStatus(
        StatusType.ItemDropProbabilityBonus, new StatusParams([Status.MaximumEffectiveTurns, ItemDropProbabilityBonus]));
}

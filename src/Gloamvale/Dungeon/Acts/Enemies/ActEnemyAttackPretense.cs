namespace InGame;

/// <summary>The movement of a blow without its damage: the skill that follows does the harm.</summary>
public sealed class ActEnemyAttackPretense(Enemy enemy, CharacterBase target)
    : ActEnemyAttackBase(enemy, target, default, new DirectDamageResult(0, false))
{
    public override int ConsumptionActCount => 0;
}

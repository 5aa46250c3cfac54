namespace InGame;

/// <summary>How a monster reacts to a blow that it survived; this costs it no act.</summary>
public abstract class ActEnemyPassiveBase(Enemy enemy) : ActEnemyBase(enemy)
{
    public override int ConsumptionActCount => 0;
}

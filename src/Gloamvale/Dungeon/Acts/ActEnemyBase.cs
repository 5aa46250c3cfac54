namespace InGame;

public abstract class ActEnemyBase(Enemy enemy) : Act(enemy)
{
    public Enemy Enemy { get; } = enemy;

    public override bool ShouldSaveInterruptionData => true;
}

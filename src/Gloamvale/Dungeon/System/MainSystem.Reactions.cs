namespace InGame;

/// <content>Enemies that answer a blow at once.</content>
public sealed partial class MainSystem
{
    public void PassiveEnemyActionIf() =>
        throw new NotImplementedException();

    /// <summary>Works out the whole chain of explosions before the first one plays.</summary>
    public void ReserveBlastEnemy(Enemy[] primaryBlastEnemies, bool isBomberEnemySelfDestruction) =>
        throw new NotImplementedException();
}

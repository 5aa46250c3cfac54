using System.Collections;

namespace InGame;

/// <content>Enemies that leave the floor.</content>
public sealed partial class MainSystem
{
    /// <summary>Takes a dead enemy off the floor and decides whether it follows the player home.</summary>
    public void RemoveEnemy(Enemy enemy, DeathCauseType deathCauseType) =>
        throw new NotImplementedException();

    public bool IsTamedEnemy(int enemyMasterId) =>
        throw new NotImplementedException();

    public bool IsTamedEnemy(CharacterBase target) =>
        throw new NotImplementedException();

    /// <summary>False when the species was tamed before.</summary>
    public bool TrySetTamed(int enemyMasterId) =>
        throw new NotImplementedException();

    /// <summary>Shows the captures of this turn; every act that can kill runs it at its end.</summary>
    public IEnumerator OnCaptureEnemyIfExists(bool isOwnerDied) =>
        throw new NotImplementedException();

    public void IncreaseEnemyKilledCount(int enemyId) =>
        throw new NotImplementedException();
}

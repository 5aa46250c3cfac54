namespace InGame;

/// <summary>Finds out whom the player turns to when monsters have come next to it.</summary>
public sealed class AdjacentEnemyChecker
{
    /// <summary>The direction that the player is to face now.</summary>
    public Dir Update(Player player, IReadOnlyList<Enemy> enemies, Floor floor) => throw new NotImplementedException();

    /// <summary>Lets monsters that were there before count as newly come.</summary>
    public void ClearPrev() => throw new NotImplementedException();
}

namespace InGame;

/// <summary>What the minimap asks of an enemy.</summary>
public interface IMapEnemy : IMapMark
{
    /// <summary>Whether ordinary eyes don't see it.</summary>
    bool IsGhost { get; }

    /// <summary>Thieves are shown wherever they run.</summary>
    bool HasStolenItem { get; }
}

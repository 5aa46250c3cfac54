namespace InGame;

/// <summary>How a theft went; only a success has an item.</summary>
public readonly record struct PlayerStealResult(StealResultType Type, DungeonItem? Item = null);

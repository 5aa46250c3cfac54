namespace InGame;

/// <summary>A floor that is drawn in the code. Rows and columns count from the drawing's upper left corner.</summary>
/// <param name="Map">The drawing: rooms, passages, water, and anything else for walls.</param>
/// <param name="MapChipId">The look of the floor.</param>
/// <param name="StairsLoc">The way out.</param>
/// <param name="PlayerLoc">Where the player begins.</param>
internal sealed record SpecialFloor(string Map, DungeonMapChipType MapChipId, Loc StairsLoc, Loc PlayerLoc)
{
    public SpecialObject[] Items { get; init; } = [];

    public SpecialObject[] Traps { get; init; } = [];

    public SpecialObject[] Enemies { get; init; } = [];

    /// <summary>Friendly characters, by their images.</summary>
    public SpecialObject[] Npcs { get; init; } = [];

    /// <summary>How the enemies sleep, if they do.</summary>
    public StatusType Sleep { get; init; } = StatusType.None;

    public bool AreBossesAwake { get; init; }

    /// <summary>Whether the traps can be seen.</summary>
    public bool IsTrapDiscovered { get; init; }
}

namespace InGame;

/// <summary>The state of one run: its random source, its floor, its counters.</summary>
public sealed partial class Dungeon;

namespace InGame;

/// <summary>Somebody friendly who is met in a dungeon.</summary>
public sealed partial class Npc : Enemy;

namespace InGame;

/// <summary>The dungeon's look-ups in the master tables.</summary>
public sealed partial class MasterGetter;

namespace InGame;

/// <summary>An item inside a run, with all that this run did to it.</summary>
public sealed partial class DungeonItem;

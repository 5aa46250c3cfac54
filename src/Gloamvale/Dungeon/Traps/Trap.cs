namespace InGame;

/// <summary>A kind of trap with its skill.</summary>
public sealed partial class Trap;

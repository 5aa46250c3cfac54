namespace InGame;

/// <summary>A trap on the floor.</summary>
public sealed partial class FieldTrap;

namespace InGame;

/// <summary>What one character does in one turn.</summary>
public abstract partial class Act;

namespace InGame;

/// <summary>A monster on the floor.</summary>
public partial class Enemy : CharacterBase;

namespace InGame;

/// <summary>The hero of a run.</summary>
public partial class Player : CharacterBase;

namespace InGame;

/// <summary>Somebody who stands on a floor and acts in turns.</summary>
public abstract partial class CharacterBase;

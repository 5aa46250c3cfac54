namespace InGame;

/// <summary>Whose sprite it is. Those of the home types live outside the dungeon.</summary>
public enum CharacterType
{
    HomePlayer = 0,
    Player = 1,
    HomeEnemy = 2,
    Enemy = 3,
    HomeNpc = 4,
    Npc = 5,
}

namespace InGame;

public enum SkillOwnerType
{
    Enemy = 0,
    Item = 1,
    Trap = 2,
    PlayerSelfDestruction = 3,
}

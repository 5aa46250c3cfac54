namespace InGame;

/// <summary>What costs hit points. Runs are stored with these numbers.</summary>
public enum CauseType
{
    PlayerDirectAttack = 0,
    PlayerArrowAttack = 1,
    PlayerItemThrowing = 2,
    Poison = 3,
    PlayerSelfDestruction = 4,
    Enemy = 5,
    EnemyDirectAttackReflection = 6,
    Trap = 7,
    ItemGold = 8,
    ItemMagic = 9,
    ItemPotion = 10,
    ItemWand = 11,
    ItemFood = 12,
    ItemWeapon = 13,
    ItemShield = 14,
    ItemArrow = 15,
    ItemRing = 16,
    ItemCrystal = 17,
    Hunger = 18,
}

namespace Pelvane.Gloamvale;

/// <summary>What an item, a trap or a character does, with its parameters in the order of <see cref="Skill.Values"/>.</summary>
public enum SkillType
{
    None = 0,

    CureHp = 1100, // hit points
    Bread = 1101, // satiety
    MoldyBread = 1102, // satiety; it also costs a point of power
    RecoverPower = 1103,
    RecoverPersistentPoison = 1104,
    Elixir = 1105,
    CureHpAndHunger = 1106, // hit points, satiety lost
    SimpleCureHp = 1107, // hit points

    SimpleDamage = 1200, // least, most; hits whoever uses it
    FrontLineDamage = 1201, // least, most, effect picture
    Thrust = 1203, // cells, damage of the impact, 1 to trip as well, reach of the dropped items
    IceRod = 1204, // least, most

    DeepSleep = 1300, // turns
    Confusion = 1301, // turns
    Eyewash = 1302, // turns
    OffenseUp = 1303, // turns
    DefenseUp = 1304, // turns
    DoubleSpeed = 1305, // turns
    Blind = 1306, // turns for the player, turns for enemies
    HalfSpeed = 1307, // turns
    Invincible = 1308, // turns
    PersistentPoison = 1309, // turns, interval, percent of the maximum, least
    Stealth = 1310, // only inside others: CrystalStealth
    PromiseCrystalDrop = 1311, // turns
    Shadowbind = 1312, // turns
    DirectAttackReflection = 1313, // only inside others: CrystalDirectAttackReflection
    Awakening = 1314, // only set by the game itself
    TimeBomb = 1315, // turns, then what the player keeps as its carrier, and beside a carrier: 1 hit point (0) or half (1)
    Adversity = 1316, // turns, damage and experience in percent
    EnemyCaptureSuccessRateUp = 1317, // turns, rate in percent
    EnemyCaptureSuccessPromise = 1318, // turns

    Warp = 1400,
    SwapLoc = 1401,
    DowngradeEquippedWeapon = 1402, // amount
    DowngradeEquippedShield = 1403, // amount
    DecreaseSatiety = 1404, // satiety lost
    MoveNextFloor = 1405,
    DowngradeEquippedWeaponOrShield = 1406, // amount
    Seal = 1407, // turns

    DamageInRoom = 2200, // least, most, effect picture

    IdentifyItem = 2400,
    EnemyTransformation = 2402, // into an enemy of the floor (0) or of the dungeon (1)
    DisplayMinimap = 2403,
    UpgradeEquippedWeapon = 2404, // gain, percent for a big gain, big gain
    UpgradeEquippedSheild = 2405, // gain, percent for a big gain, big gain
    RevealFloorItemAll = 2406,
    RevealFloorEnemyAll = 2407,
    EnemyDivision = 2408,
    MaxHpUp = 2409, // least, most
    MaxPowerUp = 2410, // least, most
    MaxSatietyUp = 2411, // least, most
    LevelUp = 2413,
    EscapeDungeon = 2414, // keeps everything (0), equipment (1), or weapon and shield (2)
    RemoveCurse = 2416,
    Revive = 2418,
    SwapHp = 2419,
    HalveHp = 2420,
    DeepSleepInRoom = 2421, // turns
    ForgetMinimapAndIncreaseSatiety = 2422, // satiety
    RouletteEnemyTransformation = 2423, // pairs of an enemy and its percentage
    RepairEquipment = 2424,
    BlindnessInRoom = 2425, // turns for the player, turns for enemies
    FireOrDoubleSpeed = 2426, // items
    RandomPotion = 2427, // items that it never is

    TrapArrow = 3200, // least, most, arrow item, 1 to never miss

    SummonEnemyAround = 3400, // any enemy (1) or one of the floor
    Blast = 3401, // 0 leaves 1 hit point, 1 half
    Alert = 3402,
    DecayBread = 3403,
    Trip = 3404, // reach of the dropped items
    RemoveEquipment = 3405,
    TrapCurse = 3406,

    HealEnemy = 4100, // reach, least, most

    FireBreath = 4200, // least, most
    BossSkillAttack = 4202, // least, most
    BossDragonBeam = 4203, // least, most
    BabyDragonFireBreath = 4204, // least, most
    BlockerAttack = 4205, // least, most
    ShamanAttack = 4206, // least, most
    SideEffectCurseEquipment = 4207,
    ReflectorIceAttack = 4208, // least, most
    BreadPursuerLongDistanceAttack = 4209, // least, most
    SideEffectPoison = 4210, // as for PersistentPoison

    PinkQueenSlime = 4300, // turns at half speed

    Mimic = 4400, // marks an enemy that looks like an item
    StealGold = 4401,
    StealItem = 4402,
    SwordSlimeFusion = 4403, // enemy that comes out
    DowngradeShieldAttack = 4404, // amount
    AdditionalDowngradeShieldAttack = 4406, // amount
    AdditionalPersistentPoison = 4407, // as for PersistentPoison
    RaccoonTransformation = 4408,
    LevelDown = 4409,
    AdditionalCurseEquipment = 4410,
    AdditionalDowngradeEquippedWeaponOrShield = 4411, // amount
    BreadPursuerDispelStatus = 4412, // only set by the game itself
    KingSlimeSkill = 4413, // least, most, then as for Thrust
    MotherSlimeSkill = 4414, // least, most, turns at half speed

    CrystalHeal = 5100, // hit points
    CrystalHealAndCurePoison = 5101, // hit points
    CrystalSatisfiedAndElixir = 5102,
    CrystalHealHpAndSatiety = 5103, // hit points, satiety
    CrystalHealAndWarp = 5104, // hit points
    CrystalHealHpAndElixir = 5105, // hit points

    CrystalAttackFront1 = 5200, // cells, percent of the damage, effect picture
    CrystalAttackFront3 = 5201, // percent of the damage, effect picture
    CrystalSuccessiveAttack = 5202, // least, most blows
    CrystalAttackAndWarp = 5203,
    CrystalDestruct = 5204, // least, most
    CrystalDestructAndHalfSpeed = 5205, // least, most, turns
    CrystalShoot3 = 5206, // arrow strength
    CrystalThroughShoot3 = 5207, // arrow strength
    CrystalAttackFrontForCriticalHit = 5208,
    CrystalAttackFront = 5209, // percent of the damage
    CrystalFireballThrough = 5210, // least, most
    CrystalFireballFront3 = 5211, // least, most
    CrystalThrust = 5212, // cells, damage of the impact, percent of the damage
    CrystalIceFront = 5213, // least, most
    CrystalPercentageDamageInFloor = 5214, // percent of the hit points
    CrystalAttackFront3AndItemDropProbabilityBonus = 5215, // percent of the damage, effect picture, bonus to the drop chance
    CrystalAttackAndHalfSpeed = 5216, // turns, chance in percent
    CrystalAroundDamage = 5217, // least, most

    CrystalConfusionInRoom = 5300, // turns
    CrystalHalfSpeedInRoom = 5301, // turns
    CrystalPersistentPoisonInRoom = 5302, // as for PersistentPoison
    CrystalDeepSleepInRoom = 5303, // turns
    CrystalShadowbindInRoom = 5304, // turns
    CrystalDirectAttackReflection = 5305, // turns, strength

    CrystalStealItemAndWarp = 5400,
    CrystalWarpStairsRoom = 5401,
    CrystalEnemyTransformationInRoom = 5402, // into an enemy of the floor (0) or of the dungeon (1)
    CrystalEnemyTransformationToTargetInRoom = 5403, // enemy
    CrystalRedrawBonusAbility = 5404, // chance of a higher rank in percent
    CrystalNoEffectDowngradeEquippedShield = 5405,
    CrystalAttackAndStealItemAndWarp = 5406,
    CrystalIncreaseUsageCountForWand = 5407, // least, most uses
    CrystalStealth = 5408, // turns
    CrystalSpark = 5409, // least, most
    CrystalBreakTrap = 5410, // percent of the traps
    CrystalExpBonus = 5411, // bonus in percent

    SelfDestruction = 6400, // only set by the game itself
}

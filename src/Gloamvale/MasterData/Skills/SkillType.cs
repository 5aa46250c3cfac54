using static Pelvane.Gloamvale.ParameterType;

namespace Pelvane.Gloamvale;

/// <summary>What an item, a trap or a character does, with its parameters in the order of <see cref="Skill.Values"/>.</summary>
public enum SkillType
{
    None = 0,

    [Takes(HitPoints)] CureHp = 1100,
    [Takes(Satiety)] Bread = 1101,
    [Takes(Satiety)] MoldyBread = 1102, // it also costs a point of power
    RecoverPower = 1103,
    RecoverPersistentPoison = 1104,
    Elixir = 1105,
    [Takes(HitPoints, Satiety)] CureHpAndHunger = 1106, // the satiety is lost
    [Takes(HitPoints)] SimpleCureHp = 1107,

    [Takes(Least, Most)] SimpleDamage = 1200, // hits whoever uses it
    [Takes(Least, Most, EffectPicture)] FrontLineDamage = 1201,
    [Takes(Cells, Damage, Choice, Cells)] Thrust = 1203, // 1 to trip as well, with the reach of the dropped items
    [Takes(Least, Most)] IceRod = 1204,

    [Takes(Turns)] DeepSleep = 1300,
    [Takes(Turns)] Confusion = 1301,
    [Takes(Turns)] Eyewash = 1302,
    [Takes(Turns)] OffenseUp = 1303,
    [Takes(Turns)] DefenseUp = 1304,
    [Takes(Turns)] DoubleSpeed = 1305,
    [Takes(Turns, Turns)] Blind = 1306, // for the player, for enemies
    [Takes(Turns)] HalfSpeed = 1307,
    [Takes(Turns)] Invincible = 1308,
    [Takes(Turns, Interval, Percent, Damage)] PersistentPoison = 1309, // the percentage is of the maximum, the damage the least
    Stealth = 1310, // only inside others: CrystalStealth
    [Takes(Turns)] PromiseCrystalDrop = 1311,
    [Takes(Turns)] Shadowbind = 1312,
    DirectAttackReflection = 1313, // only inside others: CrystalDirectAttackReflection
    Awakening = 1314, // only set by the game itself
    [Takes(Turns, Choice, Choice)] TimeBomb = 1315, // what the player keeps as its carrier, and beside a carrier: 1 hit point (0) or half (1)
    [Takes(Turns, Percent, Percent)] Adversity = 1316, // damage, experience
    [Takes(Turns, Percent)] EnemyCaptureSuccessRateUp = 1317,
    [Takes(Turns)] EnemyCaptureSuccessPromise = 1318,

    Warp = 1400,
    SwapLoc = 1401,
    [Takes(Amount)] DowngradeEquippedWeapon = 1402,
    [Takes(Amount)] DowngradeEquippedShield = 1403,
    [Takes(Satiety)] DecreaseSatiety = 1404, // which is lost
    MoveNextFloor = 1405,
    [Takes(Amount)] DowngradeEquippedWeaponOrShield = 1406,
    [Takes(Turns)] Seal = 1407,

    [Takes(Least, Most, EffectPicture)] DamageInRoom = 2200,

    IdentifyItem = 2400,
    [Takes(Choice)] EnemyTransformation = 2402, // into an enemy of the floor (0) or of the dungeon (1)
    DisplayMinimap = 2403,
    [Takes(Amount, Percent, Amount)] UpgradeEquippedWeapon = 2404, // the gain, the chance of a big gain, the big gain
    [Takes(Amount, Percent, Amount)] UpgradeEquippedSheild = 2405, // the gain, the chance of a big gain, the big gain
    RevealFloorItemAll = 2406,
    RevealFloorEnemyAll = 2407,
    EnemyDivision = 2408,
    [Takes(Least, Most)] MaxHpUp = 2409,
    [Takes(Least, Most)] MaxPowerUp = 2410,
    [Takes(Least, Most)] MaxSatietyUp = 2411,
    LevelUp = 2413,
    [Takes(Choice)] EscapeDungeon = 2414, // keeps everything (0), equipment (1), or weapon and shield (2)
    RemoveCurse = 2416,
    Revive = 2418,
    SwapHp = 2419,
    HalveHp = 2420,
    [Takes(Turns)] DeepSleepInRoom = 2421,
    [Takes(Satiety)] ForgetMinimapAndIncreaseSatiety = 2422,
    [Takes(EnemyMasterId, Percent, Repeating = 2)] RouletteEnemyTransformation = 2423,
    RepairEquipment = 2424,
    [Takes(Turns, Turns)] BlindnessInRoom = 2425, // for the player, for enemies
    [Takes(ItemMasterId, Repeating = 1)] FireOrDoubleSpeed = 2426,
    [Takes(ItemMasterId, Repeating = 1)] RandomPotion = 2427, // which it never is

    [Takes(Least, Most, ItemMasterId, Choice)] TrapArrow = 3200, // the arrow; 1 to never miss

    [Takes(Choice)] SummonEnemyAround = 3400, // any enemy (1) or one of the floor
    [Takes(Choice)] Blast = 3401, // 0 leaves 1 hit point, 1 half
    Alert = 3402,
    DecayBread = 3403,
    [Takes(Cells)] Trip = 3404, // the reach of the dropped items
    RemoveEquipment = 3405,
    TrapCurse = 3406,

    [Takes(Cells, Least, Most)] HealEnemy = 4100,

    [Takes(Least, Most)] FireBreath = 4200,
    [Takes(Least, Most)] BossSkillAttack = 4202,
    [Takes(Least, Most)] BossDragonBeam = 4203,
    [Takes(Least, Most)] BabyDragonFireBreath = 4204,
    [Takes(Least, Most)] BlockerAttack = 4205,
    [Takes(Least, Most)] ShamanAttack = 4206,
    SideEffectCurseEquipment = 4207,
    [Takes(Least, Most)] ReflectorIceAttack = 4208,
    [Takes(Least, Most)] BreadPursuerLongDistanceAttack = 4209,
    [Takes(Turns, Interval, Percent, Damage)] SideEffectPoison = 4210, // as for PersistentPoison

    [Takes(Turns)] PinkQueenSlime = 4300, // at half speed

    Mimic = 4400, // marks an enemy that looks like an item
    StealGold = 4401,
    StealItem = 4402,
    [Takes(EnemyMasterId)] SwordSlimeFusion = 4403, // which comes out
    [Takes(Amount)] DowngradeShieldAttack = 4404,
    [Takes(Amount)] AdditionalDowngradeShieldAttack = 4406,
    [Takes(Turns, Interval, Percent, Damage)] AdditionalPersistentPoison = 4407, // as for PersistentPoison
    RaccoonTransformation = 4408,
    LevelDown = 4409,
    AdditionalCurseEquipment = 4410,
    [Takes(Amount)] AdditionalDowngradeEquippedWeaponOrShield = 4411,
    BreadPursuerDispelStatus = 4412, // only set by the game itself
    [Takes(Least, Most, Cells, Damage, Choice, Cells)] KingSlimeSkill = 4413, // from the third on as for Thrust
    [Takes(Least, Most, Turns)] MotherSlimeSkill = 4414, // at half speed

    [Takes(HitPoints)] CrystalHeal = 5100,
    [Takes(HitPoints)] CrystalHealAndCurePoison = 5101,
    CrystalSatisfiedAndElixir = 5102,
    [Takes(HitPoints, Satiety)] CrystalHealHpAndSatiety = 5103,
    [Takes(HitPoints)] CrystalHealAndWarp = 5104,
    [Takes(HitPoints)] CrystalHealHpAndElixir = 5105,

    [Takes(Cells, Percent, EffectPicture)] CrystalAttackFront1 = 5200, // of the damage
    [Takes(Percent, EffectPicture)] CrystalAttackFront3 = 5201, // of the damage
    [Takes(Least, Most)] CrystalSuccessiveAttack = 5202, // blows
    CrystalAttackAndWarp = 5203,
    [Takes(Least, Most)] CrystalDestruct = 5204,
    [Takes(Least, Most, Turns)] CrystalDestructAndHalfSpeed = 5205,
    [Takes(Amount)] CrystalShoot3 = 5206, // the strength of the arrows
    [Takes(Amount)] CrystalThroughShoot3 = 5207, // the strength of the arrows
    CrystalAttackFrontForCriticalHit = 5208,
    [Takes(Percent)] CrystalAttackFront = 5209, // of the damage
    [Takes(Least, Most)] CrystalFireballThrough = 5210,
    [Takes(Least, Most)] CrystalFireballFront3 = 5211,
    [Takes(Cells, Damage, Percent)] CrystalThrust = 5212, // the damage of the impact, and the part of the usual damage
    [Takes(Least, Most)] CrystalIceFront = 5213,
    [Takes(Percent)] CrystalPercentageDamageInFloor = 5214, // of the hit points
    [Takes(Percent, EffectPicture, Percent)] CrystalAttackFront3AndItemDropProbabilityBonus = 5215, // of the damage; bonus to the drop chance
    [Takes(Turns, Percent)] CrystalAttackAndHalfSpeed = 5216, // the chance
    [Takes(Least, Most)] CrystalAroundDamage = 5217,

    [Takes(Turns)] CrystalConfusionInRoom = 5300,
    [Takes(Turns)] CrystalHalfSpeedInRoom = 5301,
    [Takes(Turns, Interval, Percent, Damage)] CrystalPersistentPoisonInRoom = 5302, // as for PersistentPoison
    [Takes(Turns)] CrystalDeepSleepInRoom = 5303,
    [Takes(Turns)] CrystalShadowbindInRoom = 5304,
    [Takes(Turns, Amount)] CrystalDirectAttackReflection = 5305, // the strength

    CrystalStealItemAndWarp = 5400,
    CrystalWarpStairsRoom = 5401,
    [Takes(Choice)] CrystalEnemyTransformationInRoom = 5402, // into an enemy of the floor (0) or of the dungeon (1)
    [Takes(EnemyMasterId)] CrystalEnemyTransformationToTargetInRoom = 5403,
    [Takes(Percent)] CrystalRedrawBonusAbility = 5404, // the chance of a higher rank
    CrystalNoEffectDowngradeEquippedShield = 5405,
    CrystalAttackAndStealItemAndWarp = 5406,
    [Takes(Least, Most)] CrystalIncreaseUsageCountForWand = 5407, // uses
    [Takes(Turns)] CrystalStealth = 5408,
    [Takes(Least, Most)] CrystalSpark = 5409,
    [Takes(Percent)] CrystalBreakTrap = 5410, // of the traps
    [Takes(Percent)] CrystalExpBonus = 5411, // the bonus

    SelfDestruction = 6400, // only set by the game itself
}

namespace Pelvane.Gloamvale;

/// <summary>A lasting property of a character or an item, with the unit of <see cref="Ability.Value"/>.</summary>
public enum AbilityType
{
    None = 0,

    BeastKiller = 1000, // damage in percent
    InorganicKiller = 1001, // damage in percent
    DemiHumanKiller = 1002, // damage in percent
    DragonKiller = 1003, // damage in percent
    SlimeKiller = 1004, // damage in percent
    PlantKiller = 1005, // damage in percent
    DevilKiller = 1006, // damage in percent
    BeastProtector = 1007, // 150 halves the damage
    InorganicProtector = 1008, // 150 halves the damage
    DemiHumanProtector = 1009, // 150 halves the damage
    DragonProtector = 1010, // 150 halves the damage
    SlimeProtector = 1011, // 150 halves the damage
    PlantProtector = 1012, // 150 halves the damage
    DevilProtector = 1013, // 150 halves the damage

    FireReduction = 2000, // damage taken in percent
    DefenseUp = 2001, // points
    BlastReduction = 2002, // damage avoided in percent
    OffenseUp = 2003, // points
    ThunderReduction = 2004, // damage taken in percent
    IceReduction = 2005, // damage taken in percent

    NoEffectStatusBlindness = 3000, // chance in percent
    NoEffectStatusDeepSleep = 3001, // chance in percent
    NoEffectStatusConfusion = 3002, // chance in percent
    NoEffectStatusDoubleSpeed = 3003, // chance in percent
    NoEffectStatusHalfSpeed = 3004, // chance in percent
    NoEffectStatusShadowbind = 3005, // chance in percent
    NoEffectStatusTimeBomb = 3006, // chance in percent

    NoEffectPoison = 4000, // chance in percent
    NoEffectDowngradeEquippedWeapon = 4001, // chance in percent
    NoEffectDowngradeEquippedShield = 4002, // chance in percent
    NoEffectSwapLoc = 4003, // chance in percent
    NoEffectWarp = 4004, // chance in percent
    NoEffectEnemyTransformation = 4005, // chance in percent
    NoEffectEnemyDivision = 4006, // chance in percent
    MaintainSatiety = 4008,
    NoEffectTrap = 4009, // chance in percent
    SatietySpeedChange = 4011, // hunger in percent
    ExpUp = 4013, // experience in percent
    AccuracyUp = 4015, // chance per 10,000
    CriticalHitUp = 4016, // chance per 10,000
    SureHitArrow = 4017,
    EvasionUp = 4018, // chance per 10,000
    NoEffectStatusSeal = 4019, // chance in percent
    DisallowEnemyDivision = 4020,
    ThroughArrow = 4021,
    NoEffectHalveHp = 4022, // chance in percent
    NoEffectSwapHp = 4023, // chance in percent
    EnemyNormalAttackAlwaysHit = 4024,
    NoEffectPercentageDamage = 4025, // chance in percent
    NoEffectDowngradeSwordAndShield = 4026, // chance in percent
    CriticalHitUpDuringAlertSatiety = 4027, // chance per 10,000
    MagicReflection = 4028,
    MaxHpUp = 4029, // points
    NoEffectTrip = 4030, // chance in percent
    NoEffectCurse = 4031, // chance in percent
    RandomEffect = 4032,
    BreadSkillSuppression = 4033,
    NoEffectEnemyCaptureSuccessRateUp = 4034, // chance in percent
}

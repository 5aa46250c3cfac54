using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The numbers that rule the dungeons. Chances are in percent, ranges in cells.</summary>
[Record, Kind((int)GameSettingMasterType.Dungeon)]
public sealed partial class GameSettingMasterDungeon : GameSettingMaster
{
    /// <summary>0 means never.</summary>
    [Field(1)] public int EnemyPopupTurns { get; set; }

    /// <summary>From this many enemies on, none appears.</summary>
    [Field(2)] public int EnemyPopupCountThreshold { get; set; }

    [Field(3)] public int EnemyFloorMaxCount { get; set; }

    [Field(4)] public int EnemyAttackHitProbability { get; set; }

    [Field(5)] public int EnemyArrowHitProbability { get; set; }

    [Field(6), RefersTo(typeof(ItemMaster))] public int EnemyArrowItemId { get; set; }

    [Field(7)] public int EnemyWakeUpProbabilityOnRoomEntered { get; set; }

    [Field(8)] public int EnemyWakeUpProbabilityOnAdjacency { get; set; }

    [Field(9)] public int PlayerArrowRange { get; set; }

    [Field(10)] public int PlayerWandRange { get; set; }

    [Field(11)] public int PlayerThrowItemRange { get; set; }

    [Field(12)] public int PlayerAttackHitProbability { get; set; }

    [Field(13)] public int PlayerItemHitProbability { get; set; }

    [Field(14)] public int PlayerArrowHitProbability { get; set; }

    [Field(15)] public int PlayerCriticalHitProbability { get; set; }

    /// <summary>In percent.</summary>
    [Field(16)] public int PlayerCriticalDamageCoefficient { get; set; }

    [Field(17)] public int PlayerMaxHp { get; set; }

    [Field(18)] public int PlayerMaxPower { get; set; }

    /// <summary>In how many turns a point of satiety is used up.</summary>
    [Field(19)] public int PlayerSatietyDecTurns { get; set; }

    /// <summary>In percent of the maximum.</summary>
    [Field(20)] public int PlayerHpAlertThreshold { get; set; }

    /// <summary>In percent of the maximum.</summary>
    [Field(21)] public int PlayerSatietyAlertThreshold { get; set; }

    /// <summary>In how many turns all hit points come back; never 0.</summary>
    [Field(22)] public int PlayerHpNaturalHealing { get; set; }

    [Field(23)] public int PlayerSatietyIncreaseValueByPotion { get; set; }

    [Field(24)] public int TrapArrowHitProbability { get; set; }

    /// <summary>In percent.</summary>
    [Field(25)] public int DamageMinCoefficient { get; set; }

    /// <summary>In percent.</summary>
    [Field(26)] public int DamageMaxCoefficient { get; set; }

    [Field(27)] public int DeepSleepWakeUpProbability { get; set; }

    [Field(28)] public int EquipmentCorrectionValueLowerLimit { get; set; }

    /// <summary>How many uses a wand can be charged to.</summary>
    [Field(29)] public int IncreaseUpperLimit { get; set; }

    [Field(30)] public int ScoreRankingMaxCount { get; set; }

    [Field(31)] public int HistoryMaxCount { get; set; }

    [Field(32)] public int ProtectionMaxCount { get; set; }

    [Field(33)] public int FloorReachingBonusScore { get; set; }

    [Field(34)] public int FloorAchievementBonusScore { get; set; }

    [Field(35)] public int FloorReplayTurns { get; set; }

    [Field(36)] public int? FloorReplayTurnsInBossFloor { get; set; }

    [Field(37), RefersTo(typeof(CharacterMaster))] public int TutorialCharacterMasterId { get; set; }

    /// <summary>The bread that the player gets at home.</summary>
    [Field(38), RefersTo(typeof(ItemMaster), As = "BreadItemMaster")] public int? BreadMasterId { get; set; }

    /// <summary>What bread turns into.</summary>
    [Field(39), RefersTo(typeof(ItemMaster), As = "RottenFoodItemMaster")] public int RottenFoodItemMasterId { get; set; }

    [Field(40)] public ActionLimitInfo[]? ActionLimitInfos { get; set; }

    [Field(41)] public int MessageHistoryCount { get; set; }

    [Field(42)] private int? ReservedNumber1 { get; set; }

    [Field(43)] private int? ReservedNumber2 { get; set; }

    [Field(44)] public GuardianEvent[]? GuardianEvents { get; set; }

    /// <summary>The defeats of a run at which an enemy leaves a crystal.</summary>
    [Field(45)] public int[]? EnemyCrystalDropCountdownCounts { get; set; }

    [Field(46), RefersTo(typeof(EnemyMaster), As = "ExtraEnemyMaster")] public int[]? ExtraEnemyMasterIdsForDevilWand { get; set; }

    [Field(47), RefersTo(typeof(DungeonMaster), As = "EnemyDropItemDungeonMaster")] public int EnemyDropItemDungeonMasterId { get; set; }
}

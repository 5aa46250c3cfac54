using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A kind of monster.</summary>
[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class EnemyMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public string Name { get; set; }

    [Field(2)] public string Description { get; set; }

    [Field(3)] public EnemyType Type { get; set; }

    [Field(4)] public int Hp { get; set; }

    [Field(5)] public int Exp { get; set; }

    [Field(6)] public int Atk { get; set; }

    [Field(7)] public int Def { get; set; }

    [Field(8)] public StrategyType StrategyId { get; set; }

    [Field(9)] public int StrategyValue1 { get; set; }

    [Field(10)] public int StrategyValue2 { get; set; }

    [Field(11)] public int[]? StrategyRestValues { get; set; }

    [Field(12)] public Skill? Skill { get; set; }

    [Field(13)] public SkillConditionType SkillConditionType { get; set; }

    [Field(14)] public int SkillConditionValue { get; set; }

    /// <summary>In percent.</summary>
    [Field(15)] public int SkillInvokeProbability { get; set; }

    /// <summary>With <c>{0}</c> for the name.</summary>
    [Field(16)] public string? SkillInvokeMessage { get; set; }

    /// <summary>In percent, for monsters that are there from the start.</summary>
    [Field(17)] public int InitialLightSleepProbability { get; set; }

    /// <summary>In percent, for monsters that appear later.</summary>
    [Field(18)] public int PopupLightSleepProbability { get; set; }

    [Field(19)] public Ability[]? Abilities { get; set; }

    [Field(20)] public bool CanMoveWater { get; set; }

    [Field(21)] public bool IsBoss { get; set; }

    /// <summary>Whether it covers two by two cells.</summary>
    [Field(22)] public bool IsQuad { get; set; }

    /// <summary>In percent.</summary>
    [Field(23)] public int ItemDropProbability { get; set; }

    [Field(24)] public EnemyDropItemTableType DropItemTableType { get; set; }

    /// <summary>The floor whose items it drops, counted from 1.</summary>
    [Field(25)] public int ItemDropFloorCount { get; set; }

    [Field(26), RefersTo(typeof(DungeonMaster), As = "DropItemTableDungeonMaster")] public int? DropItemTableDungeonMasterId { get; set; }

    [Field(27)] public DropCrystal? DropCrystal { get; set; }

    /// <summary>Per 10,000.</summary>
    [Field(28)] public int GoldDropProbability { get; set; }

    [Field(29)] public int GoldBaseValue { get; set; }

    /// <summary>How far the amount may lie from the base, in percent.</summary>
    [Field(30)] public int GoldCorrectionRate { get; set; }

    /// <summary>Per 10,000.</summary>
    [Field(31)] public int CaptureSuccessRate { get; set; }

    [Field(32), RefersTo(typeof(EnemyMaster), As = "SecondFormEnemyMaster")] public int? SecondFormEnemyMasterId { get; set; }

    [Field(33)] public int ImageId { get; set; }

    [Field(34)] public EnemyAttackMotionType AttackMotionId { get; set; }

    [Field(35)] public SkillMotionType SkillMotionId { get; set; }

    [Field(36)] public int? BossEncounterDramaId { get; set; }

    [Field(37)] public int? BossDeathDramaId { get; set; }

    [Field(38)] public string? Memo { get; set; }

    public SkillType SkillId => Skill?.Id ?? SkillType.None;

    public bool IsDropCrystal => DropCrystal is { Probability: > 0 };
}

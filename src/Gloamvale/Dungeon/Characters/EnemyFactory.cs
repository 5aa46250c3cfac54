namespace InGame;

public static class EnemyFactory
{
    /// <summary>Makes a new enemy in full health.</summary>
    public static Enemy Create(EnemyMaster enemyMaster, Loc loc, GameSettingMasterDungeon settingMaster) =>
        Create(CreateData(enemyMaster, loc, enemyMaster.StrategyId), null, enemyMaster, settingMaster);

    /// <summary>Rebuilds an enemy of a suspended floor; its statuses come later.</summary>
    public static Enemy Create(
        EnemyInterruptionData data, DungeonItem? stolenItem, EnemyMaster enemyMaster, GameSettingMasterDungeon settingMaster) => new(
        data,
        stolenItem,
        enemyMaster,
        settingMaster,
        SSCharacter.Create(CharacterType.Enemy, enemyMaster.ImageId),
        GetAnimationParams(enemyMaster));

    public static EnemyAnimationParams GetAnimationParams(EnemyMaster enemyMaster) => enemyMaster.AttackMotionId switch
    {
        EnemyAttackMotionType.Goblin_Knight or EnemyAttackMotionType.Dragon => new(6, 0, 50),
        EnemyAttackMotionType.Slime_Fairy => new(0, 0, 80),
        EnemyAttackMotionType.Succuba => new(6, 0, 25),
        EnemyAttackMotionType.DarkElf => new(0, 0, 0),
        EnemyAttackMotionType.Mimic => new(10, 0, 80),
        EnemyAttackMotionType.Samurai or EnemyAttackMotionType.BlizzardKnight => new(6, 26, 50),
        EnemyAttackMotionType.Boss or EnemyAttackMotionType.Plant => new(6, 0, 0),
        EnemyAttackMotionType.UnionSlime => new(10, 0, 0),
        var type => ReportUnknown(type),
    };

    internal static EnemyInterruptionData CreateData(EnemyMaster enemyMaster, Loc loc, StrategyType strategyType) => new()
    {
        Loc = loc.ToInterruptionData(),
        Dir = Dir.S,
        Hp = enemyMaster.Hp,
        MaxHp = enemyMaster.Hp,
        EnemyId = enemyMaster.Id,
        StrategyType = strategyType,
    };

    /// <summary>Such a monster strikes at once, without a lunge.</summary>
    private static EnemyAnimationParams ReportUnknown(EnemyAttackMotionType type)
    {
        Log.Warning($"invalid attack motion type:{type}");
        return default;
    }
}

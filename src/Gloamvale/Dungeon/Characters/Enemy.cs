using PvCommon.Randoms;

namespace InGame;

/// <summary>A monster on the floor.</summary>
public partial class Enemy : CharacterBase, IMapEnemy
{
    /// <summary>The monster that some headgear calls.</summary>
    public const int MortigolemId = 82;

    private const int SightRangeOnPassage = 2;

    private readonly GameSettingMasterDungeon _settingMaster;
    private int _offenseCorrection;
    private int _expBonus;

    /// <param name="data">What the enemy is like, without its statuses.</param>
    /// <param name="stolenItem">The item that the data speak of.</param>
    /// <param name="master">The kind of enemy.</param>
    /// <param name="settingMaster">The numbers that rule the dungeons.</param>
    /// <param name="ssCharacter">The enemy's sprite.</param>
    /// <param name="animParams">How its blows look.</param>
    internal Enemy(
        EnemyInterruptionData data,
        DungeonItem? stolenItem,
        EnemyMaster master,
        GameSettingMasterDungeon settingMaster,
        SSCharacter ssCharacter,
        EnemyAnimationParams animParams)
        : base(Loc.From(data.Loc), data.Dir, ssCharacter)
    {
        Master = master;
        _settingMaster = settingMaster;
        AnimParams = animParams;
        HpData.Value = new HpData(data.Hp, data.MaxHp);
        SetStolenItem(stolenItem);
        StrategyType = data.StrategyType;
        IsLooted = data.IsLooted;
        _offenseCorrection = data.OffenseCorrection;
        _expBonus = data.ExpBonus;
        NextLoc = Loc;
        if (data.FollowLoc != 0)
        {
            Follow(Loc.From(data.FollowLoc));
        }

        Skill = SkillFactory.Create(master.Skill, new SkillOwner(SkillOwnerType.Enemy, master.SkillId, master, null, null));
        PlayWalk();
    }

    public EnemyMaster Master { get; }

    public int Id => Master.Id;

    public override string Name => Master.Name;

    public EnemyType Type => Master.Type;

    public int ImageId => Master.ImageId;

    public EnemyAnimationParams AnimParams { get; }

    public EnemyAttackMotionType AttackMotionType => Master.AttackMotionId;

    public SkillMotionType SkillMotionType => Master.SkillMotionId;

    public StrategyType StrategyType { get; private set; }

    public int StrategyValue1 => Master.StrategyValue1;

    public int StrategyValue2 => Master.StrategyValue2;

    public int[]? StrategyRestValues => Master.StrategyRestValues;

    public SkillBase Skill { get; }

    public SkillType SkillId => Master.SkillId;

    public SkillConditionType SkillConditionType => Master.SkillConditionType;

    public int SkillConditionValue => Master.SkillConditionValue;

    /// <summary>In percent.</summary>
    public int SkillInvokeProbability => Master.SkillInvokeProbability;

    /// <summary>With <c>{0}</c> for the name.</summary>
    public string? SkillInvokeMessage => Master.SkillInvokeMessage;

    public int InitialLightSleepProbability => Master.InitialLightSleepProbability;

    public int PopupLightSleepProbability => Master.PopupLightSleepProbability;

    /// <summary>Per 10,000.</summary>
    public int CaptureSuccessRate => Master.CaptureSuccessRate;

    public int? SecondFormEnemyMasterId => Master.SecondFormEnemyMasterId;

    public int? BossEncounterDramaId => Master.BossEncounterDramaId;

    public int? BossDeathDramaId => Master.BossDeathDramaId;

    public bool IsBoss => Master.IsBoss;

    /// <summary>A boss that dies like anybody else, since another one is left.</summary>
    public bool IsPseudoBoss { get; set; }

    public override bool IsQuad => Master.IsQuad;

    public override bool CanMoveWater => Master.CanMoveWater;

    /// <summary>A boss still has its last scene to play.</summary>
    public override bool IsUseless => !IsBoss && base.IsUseless;

    public bool IsMetalSlime => ImageId == EnemyPicture.MetalSlime;

    public bool IsMetalKingSlime => ImageId == EnemyPicture.MetalKingSlime;

    public bool IsKingSlime => ImageId == EnemyPicture.KingSlime;

    public bool IsBomberSeries => EnemyPicture.IsBomber(ImageId);

    public bool IsGhostFamily => IsGhostKind(Master);

    bool IMapEnemy.IsGhost => IsGhostFamily;

    public bool IsDevil => ImageId == EnemyPicture.Devil;

    public bool IsDevilDragon => ImageId == EnemyPicture.DevilDragon;

    public bool IsDarkDragon => ImageId == EnemyPicture.DarkDragon;

    public bool IsRoadBear => ImageId == EnemyPicture.RoadBear;

    public bool IsGeneralKnight => ImageId == EnemyPicture.GeneralKnight;

    public bool IsMimic => SkillId == SkillType.Mimic;

    public override float WalkingMotionSpeed => IsMetalSlime ? 1 : base.WalkingMotionSpeed;

    public bool HasStolenItem => StolenItem is not null;

    /// <summary>Whether its own item is gone, so that it drops no other.</summary>
    public bool IsLooted { get; private set; }

    public int Atk => Master.Atk;

    public override int Offense => Atk + _offenseCorrection + AwakeningStatusBonus.Atk;

    public override int Defense => Master.Def + AwakeningStatusBonus.Def;

    /// <summary>What defeating the enemy is worth; <see cref="IncreaseExpBonus"/> raises it.</summary>
    public override int Exp => Master.Exp + _expBonus;

    /// <summary>Whether it heads for <see cref="FollowLoc"/>.</summary>
    public bool IsFollow { get; private set; }

    public Loc FollowLoc { get; private set; }

    /// <summary>Where it will stand after this turn's move.</summary>
    public Loc NextLoc { get; private set; }

    /// <summary>What it does about the last damage.</summary>
    public EnemyPassiveAct PassiveAct { get; private set; }

    /// <summary>Whether ordinary eyes don't see such a monster.</summary>
    public static bool IsGhostKind(EnemyMaster master) => EnemyPicture.IsGhost(master.ImageId);

    public void ClearPassiveAct() => PassiveAct = EnemyPassiveAct.None;

    public int? GetStrategyRestValue(int index) =>
        StrategyRestValues is { } values && (uint)index < (uint)values.Length ? values[index] : null;

    public void IncreaseOffenseCorrection(int value) => _offenseCorrection += value;

    public void IncreaseExpBonus(int value) => _expBonus += value;

    public override void ChangeStrategy(StrategyType strategyType) => StrategyType = strategyType;

    public void Follow(Loc loc)
    {
        IsFollow = true;
        FollowLoc = loc;
    }

    public void CancelFollow() => IsFollow = false;

    public override void UpdateLoc(Loc loc)
    {
        base.UpdateLoc(loc);
        IsFollow &= loc != FollowLoc;
        NextLoc = loc;
    }

    public void UpdateNextLoc(Loc nextLoc) => NextLoc = nextLoc;

    public bool InSight(Loc targetLoc, Floor floor) => floor.InSight(Loc, Dir, targetLoc, SightRangeOnPassage);

    public int ChebyshevDistance(Loc loc) => Locs.Min(own => own.ChebyshevDistance(loc));

    /// <summary>The cells around it, each once.</summary>
    public Loc[] Neighbors() => Utils.ExceptWith([.. Locs.SelectMany(loc => loc.Neighbors())], Locs);

    public override int[] GetAbilityValues(AbilityType abilityType) =>
        [.. from ability in Master.Abilities ?? [] where ability.Id == abilityType select ability.Value];

    /// <summary>A bomber whose fuse burns can't be hurried.</summary>
    public override bool ApplyStatus(StatusType statusType, StatusParams statusParams) =>
        !(statusType == StatusType.DoubleSpeed && IsBomberSeries && HpPercent <= StrategyValue1) && base.ApplyStatus(statusType, statusParams);

    public bool CannotAct() => IsStatusSleepFamily();

    public void FinishAct() => ActCount = 0;

    public override void OnTurnStart()
    {
        ClearPassiveAct();
        ActCount = StrategyType == StrategyType.RunawayDoubleSpeed ? 2 : 1;
        if (IsStatus(StatusType.DoubleSpeed))
        {
            ActCount = 2;
        }
        else if (TryGetStatusElapsedTurns(StatusType.HalfSpeed) is { } elapsedTurns)
        {
            ActCount = ActCount == 2 ? 1 : elapsedTurns % 2;
        }

        if ((IsMetalSlime || IsMetalKingSlime) && IsStatus(StatusType.Seal))
        {
            ActCount = Math.Min(ActCount, 1);
        }
    }

    public override void OnTurnEnd(int turnCount, bool isElapseTurn, RandomBase random)
    {
        base.OnTurnEnd(turnCount, isElapseTurn, random);
        NextLoc = Loc;
    }

    /// <summary>Draws whether an enemy that is there from the start sleeps.</summary>
    public StatusType GetInitialStatusType(RandomBase random) =>
        StrategyType == StrategyType.Sleep ? StatusType.Sleep
        : Utils.IsFire(InitialLightSleepProbability, random) ? StatusType.LightSleep
        : StatusType.None;

    public void OnInitialFloorPlaced() => ShowFuse();

    /// <summary>Shows how far a bomber's fuse has burnt. One that sleeps unhurt doesn't burn.</summary>
    public void ShowFuse()
    {
        if (IsBomberSeries)
        {
            View.ChangeBlastMode(
                HpPercent <= StrategyValue1 ? BlastMode.Alert
                : IsFullHp && IsStatusAny(StatusType.LightSleep, StatusType.Sleep) ? BlastMode.Silent
                : BlastMode.Active);
        }
    }

    public void ReadyBlast() => View.ChangeBlastMode(BlastMode.Alert);

    /// <summary>Who wakes up needs the rest of the turn for it.</summary>
    public bool WakeUpLightSleepIf(int probability, RandomBase random)
    {
        if (!IsStatus(StatusType.LightSleep) || !Utils.IsFire(probability, random))
        {
            return false;
        }

        RemoveStatus(StatusType.LightSleep);
        FinishAct();
        return true;
    }

    public EnemyInterruptionData ToInterruptionData() => new()
    {
        Loc = Loc.ToInterruptionData(),
        Dir = Dir,
        Hp = Hp,
        MaxHp = MaxHp,
        StatusData = ToStatusInterruptionData(),
        EnemyId = Id,
        OffenseCorrection = _offenseCorrection,
        FollowLoc = IsFollow ? FollowLoc.ToInterruptionData() : 0,
        StrategyType = StrategyType,
        StolenItem = StolenItem?.ToInterruptionData(0, 0, isDiscovered: false),
        IsLooted = IsLooted,
        ExpBonus = _expBonus,
    };

    public override string ToString() => $"E:{Loc} {Name}";
}

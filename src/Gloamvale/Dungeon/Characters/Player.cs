using System.Collections;
using System.Numerics;
using PvCommon.Randoms;

namespace InGame;

/// <summary>The hero of a run.</summary>
public sealed partial class Player : CharacterBase
{
    private readonly CharacterMaster _master;
    private readonly GameSettingMasterDungeon _settingMaster;
    private readonly DirectionGuideView _directionGuideView = new();
    private Action<StatusType>? _onStatusAdded;
    private Action<StatusType>? _onStatusRemoved;

    /// <param name="saveDataVersion">The version of the run's records, which decides what some stored values mean.</param>
    /// <param name="data">What the player is like, without items and statuses.</param>
    /// <param name="master">The character that is played.</param>
    /// <param name="masterGetter">The run's tables.</param>
    /// <param name="boostAbility">What the player has paid for.</param>
    /// <param name="ssCharacter">The character's sprite.</param>
    internal Player(
        int saveDataVersion,
        PlayerInterruptionData data,
        CharacterMaster master,
        MasterGetter masterGetter,
        Ability? boostAbility,
        SSCharacter ssCharacter)
        : base(Loc.From(data.Loc), data.Dir, ssCharacter)
    {
        _master = master;
        _settingMaster = masterGetter.DungeonSettingMaster;
        SaveDataVersion = saveDataVersion;
        BoostAbility = boostAbility;
        IsSkinDiving = data.IsSkinDiving;
        Sealing = data.Sealing ?? SealType.None;
        ContinueCount = data.ContinueCount ?? 0;
        DeathReason = DamageCause.From(data.DeathReason ?? 0);
        ItemIdentificationManager = new ItemIdentificationManager(data.IdentifiedItemMasterIds);
        Gold.Value = data.Gold;

        HpData.Value = new HpData(data.Hp, data.MaxHp);
        SatietyData.Value = new SatietyData(data.Satiety, data.MaxSatiety);
        Power = data.Power;
        MaxPower = data.MaxPower;
        MaxHpUpperLimit = Math.Max(data.MaxHp, _settingMaster.PlayerMaxHp);
        _maxPowerUpperLimit = Math.Max(data.MaxPower, _settingMaster.PlayerMaxPower);
        _isAlertHp = new ThresholdChecker(_settingMaster.PlayerHpAlertThreshold);
        _isAlertSatiety = new ThresholdChecker(_settingMaster.PlayerSatietyAlertThreshold);
        _satietyUpdater = SatietyUpdater.From(data.SatietyInternal, _settingMaster.PlayerSatietyDecTurns);
        _hpNaturalHealingUpdater =
            new HpNaturalHealingUpdater(data.MaxHp, _settingMaster.PlayerHpNaturalHealing, data.HpNaturalHealingFraction);

        _exp = data.Exp;
        (Level.Value, _expGauge.Value, AttackBaseValue) = Exp == 0
            ? (1, 0, masterGetter.PlayerExpTable.GetAttackBaseValue(1))
            : masterGetter.PlayerExpTable.CalcExpInfo(Exp);

        AddDisposable(_equippedDisposable);
        AddDisposable(_directionGuideView);
        SyncCameraPosition();
        PlayWalk();
    }

    public int SaveDataVersion { get; }

    public override string Name => _master.Name;

    public CharacterSkillEntry[] SkillEntries => _master.SkillEntries ?? [];

    /// <summary>Whether the run began without any item from home.</summary>
    public bool IsSkinDiving { get; }

    /// <summary>What the player has never done in this run.</summary>
    public SealType Sealing { get; private set; }

    public int ContinueCount { get; private set; }

    /// <summary>What took the last hit point.</summary>
    public DamageCause DeathReason { get; private set; }

    /// <summary>Counts the acts at double speed; the others move after every second one.</summary>
    public int? DoubleSpeedStep { get; set; }

    /// <summary>Whether the player sees what ordinary eyes don't.</summary>
    public bool IsVisibleGhost => IsStatus(StatusType.Eyewash);

    public void ClearSealing(SealType type) => Sealing &= ~type;

    public void IncreaseContinueCount()
    {
        ClearSealing(SealType.Continue);
        ContinueCount++;
    }

    public override void UpdateLoc(Loc loc)
    {
        base.UpdateLoc(loc);
        SyncCameraPosition();
    }

    public void SyncCameraPosition() =>
        Camera.Main?.Transform.Position = Utils.SubstituteZ(Position + Utils.GetCameraOffset(), 0);

    /// <summary>Whether a blow reaches the next cell.</summary>
    public bool IsReachAttack(Dir dir, Floor floor) => floor.CanAdvance(Loc, dir, canMoveWater: true);

    public void ShowDirection(Dir dir, Floor floor) => _directionGuideView.Show(ActualPosition, dir, Loc, floor);

    public void HideDirection() => _directionGuideView.Hide();

    public IEnumerator EnemyCrystal(int enemyImageId, Dir playerDir, Vector3 enemyCrystalPosition, bool isHideWeaponTrail) =>
        View.EnemyCrystal(enemyImageId, playerDir, enemyCrystalPosition, isHideWeaponTrail);

    public override void OnTurnStart()
    {
        ActCount = 1;
        if (IsStatus(StatusType.DoubleSpeed))
        {
            ActCount = 2;
        }
        else if (TryGetStatusElapsedTurns(StatusType.HalfSpeed) % 2 == 0)
        {
            ActCount = 0;
        }
    }

    public override void OnTurnEnd(int turnCount, bool isElapseTurn, RandomBase random)
    {
        base.OnTurnEnd(turnCount, isElapseTurn, random);
        if (isElapseTurn)
        {
            HealNaturally();
            GetHungry(random);
        }
    }

    /// <summary>Leaves what happened on a floor behind.</summary>
    public void OnFloorMoving()
    {
        ClearStatus();
        Visible = true;
    }

    public void Revive()
    {
        SetHp(MaxHp);
        SatietyData.Value = new SatietyData(MaxSatiety, MaxSatiety);
        RecoverPower();
    }

    /// <param name="isEnemyHouseVisited">Whether the player still sees the enemies of a house that has been opened.</param>
    public void InitializationAtRevive(bool isEnemyHouseVisited)
    {
        ClearPermanentStatusFlags();
        RemoveStatusAll(isEnemyHouseVisited ? [StatusType.RevealEnemy] : []);
    }

    /// <summary>Has the run follow the player's statuses.</summary>
    public void SetCallback(Action<StatusType>? onStatusAdded, Action<StatusType>? onStatusRemoved)
    {
        _onStatusAdded = onStatusAdded;
        _onStatusRemoved = onStatusRemoved;
    }

    public override void RestoreStatus(int[] interruptionData, int? doubleSpeedStep = null)
    {
        base.RestoreStatus(interruptionData, doubleSpeedStep);
        DoubleSpeedStep = doubleSpeedStep;
    }

    public override string ToString() => $"P: Loc:{Loc}";

    protected override void OnStatusAdded(StatusType statusType)
    {
        base.OnStatusAdded(statusType);
        _onStatusAdded?.Invoke(statusType);
    }

    protected override void OnStatusRemoved(StatusType statusType)
    {
        base.OnStatusRemoved(statusType);
        _onStatusRemoved?.Invoke(statusType);
    }
}

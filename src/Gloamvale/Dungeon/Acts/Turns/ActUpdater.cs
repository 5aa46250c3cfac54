namespace InGame;

/// <summary>
/// Plays the acts of a turn, wave by wave: urgent acts, then all moves together, then traps, then the others one by one.
/// After each wave the monsters are asked for their next acts, until none has any left.
/// </summary>
public sealed class ActUpdater
{
    private readonly List<Act> _highPriorityActs = [];
    private readonly List<Act> _moveActs = [];
    private readonly List<Act> _trapActs = [];
    private readonly List<Act> _enemyStayActs = [];
    private readonly List<Act> _acts = [];
    private SystemEventFlags _systemEventFlags;

    /// <summary>Set when monsters walk: who is visible has to be found out anew.</summary>
    public bool IsUpdatePlayerVisibility { get; set; }

    public bool ShouldSaveInterruptionData { get; set; }

    /// <summary>Whether somebody is on the way from one cell to another.</summary>
    public bool IsWalking => _moveActs.Exists(act => !act.IsFinished && !act.Actor.IsUseless);

    public bool IsEmpty() =>
        _highPriorityActs.Count == 0 && _moveActs.Count == 0 && _trapActs.Count == 0 && _acts.Count == 0;

    public void Add(Act act, ActPriority actPriority)
    {
        var acts = act switch
        {
            _ when actPriority == ActPriority.Highest => _highPriorityActs,
            ActPlayerMove or ActEnemyMove or ActEnemyDoubleMove => _moveActs,
            ActPlayerTrapBase => _trapActs,
            ActEnemyStay => _enemyStayActs,
            _ => _acts,
        };
        acts.Add(act);
    }

    public void AddRange(IEnumerable<Act> acts)
    {
        foreach (var act in acts)
        {
            Add(act, ActPriority.Normal);
        }
    }

    /// <summary>One step of the turn; called once per frame.</summary>
    public ActUpdateResultType Update(SquallEventManager squallEventManager, GuardianEventManager guardianEventManager, MainSystem sys)
    {
        if (UpdateHighPriorityActs(sys))
        {
            return ActUpdateResultType.Running;
        }

        if (sys.Player.Hp < 1)
        {
            return ActUpdateResultType.PlayerDied;
        }

        if (!UpdateMoveActs(sys, out var isPlayerMove))
        {
            return ActUpdateResultType.Running;
        }

        if (isPlayerMove && sys.ExistsPlayHelp)
        {
            return ActUpdateResultType.JustFinishedPlayerMoveActAndPlayDramaRequested;
        }

        if (UpdateTrapActs(sys) is { } trapResult)
        {
            return trapResult;
        }

        _enemyStayActs.ForEach(act => act.UpdateAct(sys));
        _enemyStayActs.Clear();
        if (UpdateActs(sys) is { } result)
        {
            return result;
        }

        CheckSave();
        ClearActs();
        if (AddEnemyActs(sys.DetectEnemyAct(sys.Player.Loc)))
        {
            return ActUpdateResultType.Running;
        }

        return sys.IsElapseTurn() && AddSystemEvents(squallEventManager, guardianEventManager, sys)
            ? ActUpdateResultType.Running
            : ActUpdateResultType.Finished;
    }

    /// <summary>Steps one act that still runs; false when none does.</summary>
    public bool WaitForRunningAct(MainSystem sys)
    {
        var act = _highPriorityActs.Concat(_moveActs).Concat(_trapActs).Concat(_acts).FirstOrDefault(act => act.IsRunning);
        act?.UpdateAct(sys);
        return act is not null;
    }

    /// <summary>Whether a monster acts, so that the player stops stepping in place.</summary>
    public bool IsStopPlayerStepping() => _acts.Exists(act => act is ActEnemyBase);

    public void Clear()
    {
        ClearActs();
        _highPriorityActs.Clear();
        ShouldSaveInterruptionData = false;
        _systemEventFlags = SystemEventFlags.None;
    }

    public void ClearActs()
    {
        _acts.Clear();
        _moveActs.Clear();
        _trapActs.Clear();
        _enemyStayActs.Clear();
    }

    private static bool ShouldCheckSquallEvent(MainSystem sys) =>
        !sys.IsTutorialDungeon && !sys.IsPuzzleDungeon && !sys.IsBottomFloor && !(sys.IsBossRushDungeon && sys.IsFixedFloor);

    private static bool ShouldCheckGuardianEvent(MainSystem sys) =>
        !sys.IsTutorialDungeon && !sys.IsPuzzleDungeon && !sys.IsSuppressPopupEnemy;

    private static ActUpdateResultType ToResult(Act act) => act switch
    {
        ActPlayerExpedition => ActUpdateResultType.ExpeditionItemGot,
        ActPlayerOpening => ActPlayerOpening.ResultType,
        ActPlayerBase { IsMoveNextFloorRequested: true } => ActUpdateResultType.MoveNextFloorRequested,
        ActPlayerBase { IsEscape: true } => act.EscapeType switch
        {
            SkillEscapeDungeonType.AllItems => ActUpdateResultType.EscapeDungeonWithAllItemsRequested,
            SkillEscapeDungeonType.OnlyEquipments => ActUpdateResultType.EscapeDungeonWithOnlyEquipmentsRequested,
            SkillEscapeDungeonType.OnlyWeaponAndShield => ActUpdateResultType.EscapeDungeonWithOnlyWeaponAndShieldRequested,
            _ => ActUpdateResultType.JustFinishedAct,
        },
        _ => ActUpdateResultType.JustFinishedAct,
    };

    /// <summary>Steps the first one that isn't over; true while any is left to do.</summary>
    private bool UpdateHighPriorityActs(MainSystem sys)
    {
        _highPriorityActs.Find(act => !act.IsFinished && (act.IsStarted || !act.Actor.IsUseless))?.UpdateAct(sys);
        return _highPriorityActs.Exists(
            act => act.IsRunning || (!act.IsStarted && !act.IsFinished && !act.IsInvalid() && !act.Actor.IsUseless));
    }

    /// <summary>Steps everybody who walks, at the same time; true when all have arrived.</summary>
    private bool UpdateMoveActs(MainSystem sys, out bool isPlayerMove)
    {
        var isFinished = true;
        isPlayerMove = false;
        foreach (var act in _moveActs)
        {
            if (act.Actor.IsUseless)
            {
                continue;
            }

            act.UpdateAct(sys);
            isFinished &= act.IsFinished;
            isPlayerMove |= act is ActPlayerMove;
        }

        return isFinished;
    }

    private ActUpdateResultType? UpdateTrapActs(MainSystem sys)
    {
        var act = _trapActs.Find(act => !act.IsFinished);
        if (act is null)
        {
            return null;
        }

        act.UpdateAct(sys);
        return act switch
        {
            { IsFinished: false } => ActUpdateResultType.Running,
            { IsMoveNextFloorRequested: true } => ActUpdateResultType.MoveNextFloorRequested,
            _ => ActUpdateResultType.JustFinishedAct,
        };
    }

    /// <summary>Steps the one whose turn it is; none when all are over.</summary>
    private ActUpdateResultType? UpdateActs(MainSystem sys)
    {
        foreach (var act in _acts)
        {
            var isUseless = act.Actor.IsUseless;
            if (!act.IsStarted && !act.IsFinished && (isUseless || act.IsInvalid()))
            {
                act.Terminate();
            }

            // A started act whose actor has died plays on, but nobody waits for it, unless it has thrown the hero into the water.
            if (act.IsFinished || (isUseless && !act.IsKeepEvenIfActorDead && !sys.IsPlayerStandingOnWater()))
            {
                continue;
            }

            act.UpdateAct(sys);
            return act.IsFinished ? ToResult(act) : ActUpdateResultType.Running;
        }

        return null;
    }

    private void CheckSave() => ShouldSaveInterruptionData |=
        _moveActs.Concat(_trapActs).Concat(_acts).Any(act => act.IsFinished && act.ShouldSaveInterruptionData);

    private bool AddEnemyActs(IReadOnlyList<Act> acts)
    {
        IsUpdatePlayerVisibility |= acts.Any(act => act is ActEnemyMove);
        AddRange(acts);
        return acts.Count > 0;
    }

    /// <summary>What happens once per turn without anybody's doing; false when nothing does.</summary>
    private bool AddSystemEvents(SquallEventManager squallEventManager, GuardianEventManager guardianEventManager, MainSystem sys)
    {
        var player = sys.Player;
        if (AddEventFlag(SystemEventFlags.PersistentPoison))
        {
            AddPersistentPoison(player, sys.GetEnemies());
        }

        if (ShouldCheckSquallEvent(sys)
            && AddEventFlag(SystemEventFlags.Squall)
            && squallEventManager.FindActionLimitInfo(sys.FloorTurnCount, sys.FloorNumber) is { } limit)
        {
            _acts.Add(limit.IsMoveNextFloor
                ? new ActPlayerFallDown(player, limit)
                : new ActPlayerSystemMessage(player, limit.Message));
        }

        if (ShouldCheckGuardianEvent(sys)
            && AddEventFlag(SystemEventFlags.Guardian)
            && guardianEventManager.Update(sys.FloorTurnCount) is { Message: { } message })
        {
            _acts.Add(new ActPlayerSystemMessage(player, message));
        }

        return _acts.Count > 0;
    }

    private void AddPersistentPoison(Player player, IReadOnlyList<Enemy> enemies)
    {
        if (player.CalcPoisonDamage() is { } playerDamage)
        {
            _acts.Add(new ActPlayerPersistentPoison(player, playerDamage));
        }

        foreach (var enemy in enemies)
        {
            if (enemy.CalcPoisonDamage() is { } damage)
            {
                _acts.Add(new ActEnemyPersistentPoison(enemy, damage));
            }
        }
    }

    /// <summary>Whether the event is still to come in this turn.</summary>
    private bool AddEventFlag(SystemEventFlags flag)
    {
        var isNew = !_systemEventFlags.HasFlag(flag);
        _systemEventFlags |= flag;
        return isNew;
    }
}

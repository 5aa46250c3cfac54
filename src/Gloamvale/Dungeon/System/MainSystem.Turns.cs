namespace InGame;

/// <content>One turn after the other.</content>
public sealed partial class MainSystem
{
    /// <summary>What a killed program may cost when nothing but steps were made.</summary>
    private const int MostUnsavedTurns = 20;

    /// <summary>The start of a turn, after everybody has got his acts.</summary>
    public void SysTurnStartInternal(bool isReplayRecording)
    {
        if (isReplayRecording && _turnStartEvent != TurnStartEvent.None)
        {
            ChangeGameState(GameState.TurnStartEvent);
            return;
        }

        if (Player.IsStatus(StatusType.DeepSleep))
        {
            KeyPad.ForgetTap();
            ExecutePlayerSleeping();
            return;
        }

        switch (Player.ActCount)
        {
            case 0:
                ExecutePlayerStay();
                return;
            case 1:
                break;
            case 2:
                ShareTurnWithHastyPlayer();
                break;
            default:
                ChangeGameState(GameState.Act);
                return;
        }

        if (isReplayRecording)
        {
            ChangeGameState(GameState.WaitInput);
        }
        else
        {
            _replay.PlayNextRecord();
        }
    }

    /// <summary>Whether the turn counts; a hasty player acts twice in one.</summary>
    public bool IsElapseTurn() => Player.DoubleSpeedStep % 2 != 1;

    /// <summary>Lets the time bombs explode that are due; false when there are none.</summary>
    public bool PutCountdownEventIf()
    {
        var isPlayerDue = IsCountdownOver(Player);
        if (isPlayerDue)
        {
            _actUpdater.Add(new ActPlayerSelfDestruction(Player), ActPriority.Normal);
        }

        var dueEnemies = ChooseEnemies(IsCountdownOver);
        if (dueEnemies.Length > 0)
        {
            ReserveBlastEnemy(dueEnemies, isBomberEnemySelfDestruction: false);
        }

        return isPlayerDue || dueEnemies.Length > 0;

        static bool IsCountdownOver(CharacterBase character) => character.TryGetStatusRemainingTurns(StatusType.TimeBomb) == 1;
    }

    public void AddAct(Act act) => _actUpdater.Add(act, ActPriority.Normal);

    /// <summary>Calls the job at each turn's end, with the floor's turn count, until it answers true.</summary>
    public void ReserveJob(Func<int, bool> job) => _jobQueue.Enqueue(new Job(job));

    public void OnPlayerActFinished() => PassiveEnemyActionIf();

    private void UpdateAct()
    {
        if (_actUpdater.IsUpdatePlayerVisibility)
        {
            _actUpdater.IsUpdatePlayerVisibility = false;
            UpdateEnemyVisible();
        }

        var result = _actUpdater.Update(_dungeon.SquallEventManager, _dungeon.GuardianEventManager, this);
        if (_gameState != GameState.Act)
        {
            // A boss has died within the update, and its scene comes first.
            return;
        }

        switch (result)
        {
            case ActUpdateResultType.JustFinishedAct or ActUpdateResultType.JustFinishedPlayerMoveActAndPlayDramaRequested:
                OnActFinished();
                break;
            case ActUpdateResultType.Finished when !PutCountdownEventIf():
                if (_actUpdater.ShouldSaveInterruptionData)
                {
                    _turnEndedEventQueue.Enqueue(TurnEndedEvent.SaveInterruptionData);
                }

                ChangeGameState(GameState.TurnEnding);
                break;
            case ActUpdateResultType.MoveNextFloorRequested when IsBottomFloor:
                Player.Visible = true;
                break;
            case ActUpdateResultType.MoveNextFloorRequested when IsReplaying:
                // No replay goes on to another floor, so the run didn't fall here.
                Run(_replay.TerminateMismatchedReplay());
                break;
            case ActUpdateResultType.MoveNextFloorRequested:
                // The floor may have a gift to show first. The turn never ends, so nothing may be saved meanwhile.
                ChangeGameState(GameState.NextFloorTransition);
                Run(LeaveFloor(Math.Max(-1, FloorNumber) + 1, isPlaySe: false));
                break;
            case ActUpdateResultType.EscapeDungeonWithAllItemsRequested:
                EscapeDungeon(SkillEscapeDungeonType.AllItems);
                break;
            case ActUpdateResultType.EscapeDungeonWithOnlyEquipmentsRequested:
                EscapeDungeon(SkillEscapeDungeonType.OnlyEquipments);
                break;
            case ActUpdateResultType.EscapeDungeonWithOnlyWeaponAndShieldRequested:
                EscapeDungeon(SkillEscapeDungeonType.OnlyWeaponAndShield);
                break;
            case ActUpdateResultType.ExpeditionItemGot or ActUpdateResultType.OpeningFinished:
                ResultAdventureAsync();
                break;
            case ActUpdateResultType.PlayerDied:
                _control.StopStepping();
                GoPlayerDeathNextState();
                break;
        }
    }

    private void OnActFinished()
    {
        if (_actUpdater.IsStopPlayerStepping())
        {
            _control.StopStepping();
        }

        if (ExistsPlayHelp)
        {
            ChangeGameState(GameState.HelpStartPlay);
        }
    }

    private void EscapeDungeon(SkillEscapeDungeonType escapeType)
    {
        _actUpdater.Clear();
        ChangeGameState(GameState.None);
        Run(IsReplaying && !ReplayManager.ReplayRecords.IsOver ? _replay.TerminateMismatchedReplay() : EscapeDungeonIterator(escapeType));
    }

    /// <summary>Acts that still play end before the turn does.</summary>
    private void GoPlayerDeathNextState() => ChangeGameState(GameState.TurnEnding_WaitForRunningAct);

    private void SysTurnStart()
    {
        UpdateMinimap();
        Player.OnTurnStart();
        _enemies.ForEach(enemy => enemy.OnTurnStart());
        SysTurnStartInternal(ReplayManager.IsRecording);
    }

    /// <summary>Of a hasty player's two acts, the enemies with two acts of their own answer both, the others one.</summary>
    private void ShareTurnWithHastyPlayer()
    {
        var isSecondStep = Player.DoubleSpeedStep % 2 == 1;
        foreach (var enemy in _enemies)
        {
            if (!isSecondStep || enemy.ActCount == 2)
            {
                enemy.ConsumeActCount(1);
            }
        }
    }

    private void SysTurnEnding()
    {
        var isAlive = Player.Hp > 0;
        _actUpdater.Clear();
        Config.WalkingDuration = Config.GetWalkingDuration(WalkingMode.Walking);
        Player.DoubleSpeedStep++;
        var isElapseTurn = IsElapseTurn();
        Player.OnTurnEnd(_dungeon.DungeonTurnCount, isElapseTurn && isAlive, Random);
        _enemies.ForEach(enemy => enemy.OnTurnEnd(_dungeon.DungeonTurnCount, isElapseTurn && isAlive, Random));
        _capturedEnemiesOnTurn.Clear();
        _floorEnemyDisposables.Clear();
        if (isAlive)
        {
            PopupEnemyIfNeeded();
        }
    }

    /// <summary>Turns that end alike have the same sum. Replays are stored with these sums, so a change here would end all older ones in their first turn.</summary>
    private int SumUpTurn()
    {
        var random = new byte[Random.StateLength];
        Random.SaveState(random, 0);
        int[] facts =
        [
            BitConverter.ToInt32(random),
            Player.Hp, Player.MaxHp, Player.Satiety, Player.Power, Player.Exp, Player.Gold.Value, Player.Loc.ToInterruptionData(),
            Player.Items.Concat(Player.Crystals).Sum(static item => item.MasterId),
            .. _enemies.SelectMany(static enemy => new[] { enemy.Id, enemy.Hp, enemy.Loc.ToInterruptionData() }),
            .. _fieldItems.SelectMany(static item => new[] { item.Item.MasterId, item.Loc.ToInterruptionData() }),
        ];
        return facts.Aggregate(0, static (sum, fact) => sum * 31 + fact);
    }

    private void SysTurnEnded()
    {
        var isAlive = Player.Hp > 0;
        _helpQueue.Clear();
        ReplayManager.OnTurnEnded();
        FinishJobs();
        if (isAlive)
        {
            WakeAdjacentEnemies();
        }

        if (ReplayManager.IsRecording)
        {
            FaceAdjacentEnemy(isAlive);
        }

        if (IsElapseTurn() || !isAlive)
        {
            _dungeon.IncreaseTurnCount();
        }

        SaveAtTurnEnd();
    }

    /// <summary>A job that isn't done holds back all that came after it.</summary>
    private void FinishJobs()
    {
        while (_jobQueue.TryPeek(out var job))
        {
            job.Update(FloorTurnCount);
            if (!job.Finished)
            {
                return;
            }

            _jobQueue.Dequeue();
        }
    }

    private void WakeAdjacentEnemies()
    {
        if (FloorNumber < 1 || !_floor.IsRoomCell(Player.Loc) || Player.IsStatus(StatusType.Stealth))
        {
            return;
        }

        foreach (var enemy in CollectNeighborEnemies(Player.Loc))
        {
            enemy.WakeUpLightSleepIf(DungeonSettingMaster.EnemyWakeUpProbabilityOnAdjacency, Random);
        }
    }

    private void FaceAdjacentEnemy(bool isAlive)
    {
        var dir = _adjacentEnemyChecker.Update(Player, _enemies, _floor);
        if (dir != Player.Dir && isAlive && (KeyPad.IsDashMode || KeyPad.IsActComing || !KeyPad.IsMoveButtonPressed()))
        {
            Player.PlayWalk(dir);
        }
    }

    private void SaveAtTurnEnd()
    {
        DungeonInterruptionData? data = null;
        if (ReplayManager.IsRequireSnapshot())
        {
            data = ToInterruptionData();
            ReplayManager.Snapshot(data, SnapshotType.FloorEventOccured);
        }

        var isSaveRequested = _turnEndedEventQueue.Count > 0 || FloorTurnCount % MostUnsavedTurns == 0;
        if (_turnEndedEventQueue.Contains(TurnEndedEvent.SaveBossDeathReplayData) && IsBottomFloor)
        {
            ReplayManager.KeepReplayDataAsBossDeath();
        }

        _turnEndedEventQueue.Clear();
        if (isSaveRequested && ReplayManager.IsRecording)
        {
            SaveInterruptionData(data ?? ToInterruptionData());
        }
    }
}

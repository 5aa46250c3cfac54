using BenchmarkDotNet.Attributes;
using Gloamvale.Play.Tests;
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Benchmarks.Dungeon;

/// <summary>Players who dash must never wait for the rules: a floor with 12 monsters plays at least 1,000 turns a second.</summary>
[MemoryDiagnoser]
public class TurnBenchmarks
{
    private const int DungeonId = 2;
    private const int Monsters = 12;
    private const int Turns = 100;

    private RunHost _host = null!;

    /// <summary>The monsters surround a player whom they see, and strike all the time; else they wander about.</summary>
    [Params(false, true)]
    public bool IsPlayerSeen { get; set; }

    [GlobalSetup]
    public void Start()
    {
        _host = new RunHost(new EmptyStorage());
        var setting = _host.Game.Masters.DungeonSettingMaster;
        (setting.EnemyPopupCountThreshold, setting.ActionLimitInfos, setting.GuardianEvents) = (0, null, null);
        _host.Start(DungeonId, seed: 5);
        _host.StepUntil(() => _host.System.GameState == GameState.WaitInput);
        Populate();
        if (!IsPlayerSeen)
        {
            _host.System.Player.ApplyStatus(StatusType.Stealth);
        }
    }

    [Benchmark(OperationsPerInvoke = Turns)]
    public void PlayTurn()
    {
        var sys = _host.System;
        for (var i = 0; i < Turns; i++)
        {
            sys.Player.HealHp(sys.Player.MaxHp);
            sys.Player.IncreaseSatiety(1);
            sys.ExecutePlayerStepping();
            _host.StepUntil(() => sys.GameState == GameState.WaitInput);
        }
    }

    [GlobalCleanup]
    public void End() => _host.Dispose();

    /// <summary>Puts monsters into the other rooms.</summary>
    private void Populate()
    {
        var sys = _host.System;
        foreach (var enemy in sys.GetEnemies().ToArray())
        {
            sys.RemoveEnemy(enemy, DeathCauseType.System);
        }

        var cells = sys.Floor.Rooms.Where(room => !room.IsInside(sys.Player.Loc)).SelectMany(room => room.RoomCellLocs).ToArray();
        for (var i = 0; i < Monsters; i++)
        {
            sys.PlaceEnemy(1, cells[cells.Length * i / Monsters], Dir.S, isActImmediately: true);
        }
    }
}

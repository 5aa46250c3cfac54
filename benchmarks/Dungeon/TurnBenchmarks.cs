using BenchmarkDotNet.Attributes;
using Gloamvale.Content.Tests.Runs;
using InGame;

namespace Benchmarks.Dungeon;

/// <summary>Players who dash must never wait for the rules: a floor with 12 monsters plays at least 1,000 turns a second.</summary>
[MemoryDiagnoser]
public class TurnBenchmarks
{
    private const int DungeonId = 2;
    private const int Monsters = 12;
    private const int Turns = 100;

    private string _folder = "";
    private RunHost _host = null!;

    [GlobalSetup]
    public void Start()
    {
        _folder = Directory.CreateTempSubdirectory("turns").FullName;
        _host = new RunHost(_folder);
        var setting = _host.Game.Masters.DungeonSettingMaster;
        (setting.EnemyPopupCountThreshold, setting.ActionLimitInfos, setting.GuardianEvents) = (0, null, null);
        _host.Start(DungeonId, seed: 5);
        _host.StepUntil(() => _host.System.GameState == GameState.WaitInput);
        Populate();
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
    public void End()
    {
        _host.Dispose();
        Directory.Delete(_folder, true);
    }

    /// <summary>Puts wanderers into the other rooms, where they don't see the player.</summary>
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

using InGame;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>Each of the witch's questions has an answer.</summary>
public sealed class HomeworkTests : IDisposable
{
    private const int Homework = 4;
    private const int MostTurns = 200;

    private readonly LocalFolderStorage _files = new(Directory.CreateTempSubdirectory("run").FullName);
    private readonly RunHost _host;
    private Bot? _bot;

    public HomeworkTests() => _host = new RunHost(_files);

    private MainSystem Sys => _host.System;

    private Player Player => Sys.Player;

    [Fact]
    public void SomebodyAsleepChangesPlaces()
    {
        Begin(1);
        var start = Player.Loc;
        Gather();
        WalkTo(start);
        UseWand(Dir.E);
        LeaveByTheStairs();
    }

    [Fact]
    public void APitLeadsDownToo()
    {
        Begin(2);
        Gather();
        Do(() => Sys.ExecutePlayerUseItem(Player.Items.Single(), null));
        Walk(() => Sys.FloorNumber == 2 ? _bot!.FindWay(IsPit) : null);
        for (var turn = 0; turn < MostTurns && Sys.FloorNumber == 2; turn++)
        {
            Do(() => Sys.ExecutePlayerFireTrapByFootCommand(Sys.FindFieldTrap(Player.Loc)!));
        }

        Assert.Equal(3, Sys.FloorNumber);

        bool IsPit(Loc loc) => Sys.FindFieldTrap(loc) is { Visible: true, IsPit: true };
    }

    [Fact]
    public void ACloudIsFair()
    {
        Begin(3);
        var cloud = Sys.GetEnemies()[0];
        var start = Player.Loc;
        Gather();
        WalkTo(start + new Loc(0, 8));
        Wait(() => Player.Hp < 28);
        UseWand(Dir.E);
        WalkTo(cloud.Loc.Forward(Dir.W));
        while (Sys.GetEnemies().Contains(cloud))
        {
            Player.UpdateDir(Dir.E);
            Do(Sys.ExecutePlayerAttack);
        }

        LeaveByTheStairs();
    }

    [Fact]
    public void AMirrorSendsOneThroughTheWall()
    {
        Begin(4);
        var start = Player.Loc;
        Gather();
        WalkTo(start);
        UseWand(Dir.E);
        LeaveByTheStairs();
    }

    public void Dispose()
    {
        _host.Dispose();
        _files.Delete();
    }

    private void Begin(int floor)
    {
        _host.Start(Homework, seed: 1, floor);
        Do(static () => { });
        _bot = new Bot(Sys, 1);
    }

    private void Do(Action act)
    {
        act();
        _host.StepUntil(() => _host.Run.IsCompleted || Sys.GameState == GameState.WaitInput);
    }

    private void Gather() => Walk(() => _bot!.FindWay(loc => Sys.FindFieldItem(loc) is not null));

    private void WalkTo(Loc goal) => Walk(() => Player.Loc == goal ? null : _bot!.FindWay(loc => loc == goal));

    private void Walk(Func<Dir?> findWay)
    {
        for (var turn = 0; turn < MostTurns && findWay() is { } dir; turn++)
        {
            Do(() => Sys.ExecutePlayerMove(dir, false, false));
        }
    }

    private void Wait(Func<bool> isDone)
    {
        for (var turn = 0; turn < MostTurns && !isDone(); turn++)
        {
            Do(Sys.ExecutePlayerStepping);
        }
    }

    private void UseWand(Dir dir)
    {
        Player.UpdateDir(dir);
        Do(() => Sys.ExecutePlayerUseItem(Player.Items.First(item => item.IsWand), null));
    }

    private void LeaveByTheStairs()
    {
        var floor = Sys.FloorNumber;
        Walk(() => Sys.FloorNumber == floor && !_host.Run.IsCompleted ? _bot!.FindWay(loc => loc == Sys.Floor.StairsLoc) : null);
        Assert.True(_host.Run.IsCompleted || Sys.FloorNumber == floor + 1, $"The player is still on floor {Sys.FloorNumber}, at {Player.Loc}.");
    }
}

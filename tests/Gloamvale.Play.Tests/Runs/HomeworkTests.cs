using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>Each of the witch's questions has an answer, and walking straight on is not it.</summary>
public sealed class HomeworkTests : IDisposable
{
    private const int Homework = 4;
    private const int MostTurns = 400;

    private readonly LocalFolderStorage _files = new(Directory.CreateTempSubdirectory("run").FullName);
    private readonly RunHost _host;
    private Bot _bot = null!;
    private int _question;
    private bool _hasFallen;

    public HomeworkTests() => _host = new RunHost(_files);

    public static TheoryData<int> Questions => [.. Enumerable.Range(1, 12)];

    private MainSystem Sys => _host.System;

    private Player Player => Sys.Player;

    private bool IsOver => _hasFallen || _host.Run.IsCompleted || Sys.FloorNumber != _question;

    private Enemy? Foe => Sys.GetEnemies().OrderBy(enemy => Player.Loc.ChebyshevDistance(enemy.Loc)).FirstOrDefault();

    private int Distance => Foe is { } foe ? Player.Loc.ChebyshevDistance(foe.Loc) : 0;

    [Theory]
    [MemberData(nameof(Questions))]
    public void TheAnswerLeadsDown(int question)
    {
        Action[] answers =
        [
            ChangePlaces, TakeThePit, ShareFairly, ChangePlaces, RestOnSafeGround, () => ShootFrom(5), TapBeforeEachStep, ThrowThePotion,
            WaveRoundTheCorner, SingInTheRoom, () => ShootFrom(9), HitAndRun,
        ];
        Begin(question);
        Assert.Equal(answers.Length, Sys.Masters.GetDungeon(Homework)!.FloorCount);
        Prepare();

        answers[question - 1]();
        March();

        Assert.False(_hasFallen);
        Assert.True(IsOver, $"The player is stuck at {Player.Loc}.");
    }

    /// <summary>With luck one survives the cloud of the third question and the urn of the eleventh.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(12)]
    public void WalkingStraightOnDoesNot(int question)
    {
        Begin(question);
        Prepare();

        March();

        Assert.True(_hasFallen || !IsOver);
    }

    [Fact]
    public void ASolvedQuestionIsNotedOnce()
    {
        List<string> events = [];
        Begin(1);
        Prepare();
        Log.Received += Note;
        try
        {
            ChangePlaces();
            March();
        }
        finally
        {
            Log.Received -= Note;
        }

        Assert.Equal(["Event: ClearPuzzleDungeon 1"], events.Where(static text => text.StartsWith("Event:", StringComparison.Ordinal)));

        void Note(LogEntry entry) => events.Add(entry.Text);
    }

    public void Dispose()
    {
        _host.Dispose();
        _files.Delete();
    }

    private void ChangePlaces() => Use(Dir.E, item => item.IsWand);

    private void TakeThePit()
    {
        Use(Dir.E, item => item.IsPotion);
        Walk(() => _bot.FindWay(loc => Sys.FindFieldTrap(loc) is { Visible: true, IsPit: true }));
        Repeat(() => true, () => Sys.ExecutePlayerFireTrapByFootCommand(Sys.FindFieldTrap(Player.Loc)!));
    }

    private void ShareFairly()
    {
        WalkTo(Player.Loc + new Loc(0, 8));
        Repeat(() => Player.Hp >= 28, Sys.ExecutePlayerStepping);
        Use(Dir.E, item => item.IsWand);
    }

    private void RestOnSafeGround() => Repeat(() => true, () =>
    {
        if (Player.Hp < 45 && Sys.FindFieldTrap(Player.Loc) is null)
        {
            Sys.ExecutePlayerStepping();
        }
        else
        {
            Advance();
        }
    });

    private void ShootFrom(int distance)
    {
        Repeat(() => Distance > distance, Advance);
        Player.UpdateDir(Dir.E);
        Repeat(() => Foe is not null && Player.IsEquipArrow(), Sys.ExecutePlayerShoot);
    }

    private void TapBeforeEachStep()
    {
        var tapped = new HashSet<Loc>();
        Repeat(() => true, () =>
        {
            var dir = _bot.FindWay(loc => loc == Sys.Floor.StairsLoc, loc => Sys.FindFieldTrap(loc) is { Visible: true })!.Value;
            Player.UpdateDir(dir);
            if (tapped.Add(Player.Front()))
            {
                Sys.ExecutePlayerAttack();
            }
            else
            {
                Sys.ExecutePlayerMove(dir, false, false);
            }
        });
    }

    private void ThrowThePotion() => Repeat(() => Foe is not null, () =>
    {
        if (Distance == 1 && !Foe!.IsStatus(StatusType.DeepSleep) && Player.Items.FirstOrDefault(item => item.IsPotion) is { } potion)
        {
            Player.UpdateDir(Player.Loc.Toward(Foe.Loc));
            Sys.ExecutePlayerThrowItem(potion, false);
        }
        else
        {
            Advance();
        }
    });

    private void WaveRoundTheCorner()
    {
        WalkTo(Foe!.Loc.Forward(Dir.SW));
        Use(Dir.NE, item => item.IsWand);
    }

    private void SingInTheRoom()
    {
        Repeat(() => !Sys.Floor.IsSameRoom(Player.Loc, Sys.Floor.StairsLoc), Advance);
        Use(Dir.E, item => item.IsMagic);
    }

    private void HitAndRun()
    {
        Repeat(() => Distance > 3, Advance);
        Use(Dir.E, item => item.IsWand);
        var hasStruck = false;
        Repeat(() => Foe is not null, () =>
        {
            if (Distance > 1)
            {
                Sys.ExecutePlayerStepping();
            }
            else if (hasStruck = !hasStruck)
            {
                Advance();
            }
            else
            {
                Sys.ExecutePlayerMove(Dir.W, false, false);
            }
        });
    }

    private void Begin(int question)
    {
        _question = question;
        _host.Start(Homework, seed: 1, question);
        Do(static () => { });
        _bot = new Bot(Sys, 1);
    }

    /// <summary>Gathers what lies about, puts on what can be worn, and goes back to the start.</summary>
    private void Prepare()
    {
        var start = Player.Loc;
        Walk(() => _bot.FindWay(loc => Sys.FindFieldItem(loc) is not null));
        if (Player.Items.Any(item => item.CanEquip))
        {
            Use(Dir.E, item => item.CanEquip);
        }

        WalkTo(start);
    }

    private void March() => Repeat(() => true, Advance);

    /// <summary>One step to the stairs, or one blow at whoever is in the way.</summary>
    private void Advance()
    {
        var way = _bot.FindWay(loc => loc == Sys.Floor.StairsLoc)
            ?? (Distance == 1 ? null : _bot.FindWay(loc => Foe?.IsNeighbor(loc) is true));
        if (way is { } dir)
        {
            Sys.ExecutePlayerMove(dir, false, false);
            return;
        }

        Player.UpdateDir(Foe is { } foe ? Player.Loc.Toward(foe.Loc) : Dir.E);
        Sys.ExecutePlayerAttack();
    }

    private void Use(Dir dir, Func<DungeonItem, bool> isRight)
    {
        Player.UpdateDir(dir);
        Do(() => Sys.ExecutePlayerUseItem(Player.Items.First(isRight), null));
    }

    private void WalkTo(Loc goal) => Walk(() => Player.Loc == goal ? null : _bot.FindWay(loc => loc == goal));

    private void Walk(Func<Dir?> findWay) => Repeat(() => findWay() is not null, () => Sys.ExecutePlayerMove(findWay()!.Value, false, false));

    private void Repeat(Func<bool> goesOn, Action act)
    {
        for (var turn = 0; turn < MostTurns && !IsOver && goesOn(); turn++)
        {
            Do(act);
        }
    }

    private void Do(Action act)
    {
        act();
        _host.StepUntil(() =>
        {
            _hasFallen |= Sys.GameState is not (GameState.None or GameState.NextFloorTransition) && Player.Hp <= 0;
            return _host.Run.IsCompleted || Sys.GameState == GameState.WaitInput;
        });
    }
}

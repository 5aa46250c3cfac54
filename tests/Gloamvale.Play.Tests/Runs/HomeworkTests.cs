using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>Each of the witch's questions can be seen and has an answer, and neither walking straight on nor patience is it.</summary>
public sealed class HomeworkTests : IDisposable
{
    private const int Homework = 4;
    private const int FirstQuestionTipsId = 4010;
    private const int MostTurns = 400;

    // The cells that the window shows whole, between the status above and the buttons below.
    private const int ViewUp = 3;
    private const int ViewDown = 4;
    private const int ViewAside = 3;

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
            () => Wave(Dir.S, 3), TakeThePit, ShareFairly, () => Wave(Dir.N, 2), RestOnIslands, () => Shoot(Foe!, 4), TapBeforeEachStep,
            ThrowThePotion, () => Wave(Dir.SE, 1), SingInTheRoom, ShootTheUrn, HitAndRun,
        ];
        Begin(question);
        Assert.Equal(answers.Length, Sys.Masters.GetDungeon(Homework)!.FloorCount);
        Prepare();

        answers[question - 1]();
        March();

        Assert.False(_hasFallen);
        Assert.True(IsOver, $"The player is stuck at {Player.Loc}.");
    }

    [Theory]
    [MemberData(nameof(Questions))]
    public void WalkingStraightOnDoesNot(int question)
    {
        Begin(question);
        Prepare();

        March();

        Assert.True(_hasFallen || !IsOver);
    }

    [Fact]
    public void RestingAfterEachStepDoesNotGetOverTheField()
    {
        Begin(7);

        Repeat(() => true, () => RestOr(Advance));

        Assert.True(_hasFallen);
    }

    [Fact]
    public void SlowingTheArmourIsNotEnoughWithoutSteppingBack()
    {
        Begin(12);
        Prepare();
        Wave(Dir.S, 2);

        March();

        Assert.True(_hasFallen);
    }

    [Fact]
    public void ArrowsAreLostOnTheArmour()
    {
        Begin(11);
        Prepare();

        Shoot(Sys.GetEnemies().Single(static enemy => enemy.StrategyType != StrategyType.Blast), 5);
        March();

        Assert.True(_hasFallen);
    }

    /// <summary>These monsters don't follow, so a player who got away after one blow could wear them down.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(6)]
    [InlineData(8)]
    public void NobodyStrikesOnceAndGetsAwayToRest(int question)
    {
        Begin(question);
        var start = Player.Loc;

        Repeat(() => Distance > 1, Advance);
        Repeat(() => Foe!.IsFullHp, Advance);
        WalkTo(start);

        Assert.True(_hasFallen);
    }

    /// <summary>What lies behind a door counts as seen from the doorway, if the doorway is seen from the question.</summary>
    [Theory]
    [MemberData(nameof(Questions))]
    public void NobodyGetsPastTheQuestionAndAllThatItIsAboutIsInView(int question)
    {
        Begin(question);
        var floorId = Sys.Masters.GetDungeon(Homework)!.FloorId + question - 1;
        var drawing = new FixedFloorReader(Sys.MasterGetter.GetFloorSettingMasterOrDefault(floorId).FixedFloorMaster!);
        var asked = drawing.ReadTipsDataArray()!.Select(static tips => tips.Loc)
            .Single(loc => Sys.FindFieldTips(loc)!.TipsMaster.Id == FirstQuestionTipsId + question - 1);
        var start = Player.Loc;
        Loc[] things =
        [
            Sys.Floor.StairsLoc,
            .. Sys.GetEnemies().Select(static enemy => enemy.Loc),
            .. drawing.ReadItemDataArray()?.Select(static item => item.Loc) ?? [],
            .. drawing.ReadTrapDataArray()?.Select(static trap => trap.Loc) ?? [],
        ];

        Assert.Null(_bot.FindWay(loc => loc.ChebyshevDistance(start) > 1, isAvoided: loc => loc == asked));
        Assert.All(things, thing => Assert.True(
            !Sys.Floor.IsSameRoom(asked, thing) && Sys.FindRoom(thing)!.InnerEntrances is [var door]
                ? IsInView(asked, door) && IsInView(door, thing)
                : IsInView(asked, thing)));

        static bool IsInView(Loc hero, Loc thing) => thing - hero is { Row: >= -ViewUp and <= ViewDown, Col: >= -ViewAside and <= ViewAside };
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
            Wave(Dir.S, 3);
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

    private void Wave(Dir dir, int distance)
    {
        Aim(Foe!, dir, distance);
        Use(item => item.IsWand);
    }

    private void TakeThePit()
    {
        Use(item => item.IsPotion);
        Walk(() => _bot.FindWay(loc => Sys.FindFieldTrap(loc) is { Visible: true, IsPit: true }));
    }

    private void ShareFairly()
    {
        Aim(Foe!, Dir.S, 1);
        Repeat(() => Player.Hp > 15, Sys.ExecutePlayerStepping);
        Use(item => item.IsWand);
    }

    private void RestOnIslands() => Repeat(() => true, () =>
    {
        if (Sys.FindFieldTrap(Player.Loc) is null)
        {
            RestOr(Advance);
        }
        else
        {
            Advance();
        }
    });

    private void Shoot(Enemy target, int distance)
    {
        Aim(target, Dir.S, distance);
        Repeat(() => Sys.GetEnemies().Contains(target) && Player.IsEquipArrow(), Sys.ExecutePlayerShoot);
    }

    private void ShootTheUrn() => Shoot(Sys.GetEnemies().Single(static enemy => enemy.StrategyType == StrategyType.Blast), 3);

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

    private void ThrowThePotion()
    {
        Aim(Foe!, Dir.S, 2);
        Repeat(() => !Foe!.IsStatus(StatusType.DeepSleep) && Player.Items.Count > 0, () => Sys.ExecutePlayerThrowItem(Player.Items[0], false));
    }

    private void SingInTheRoom()
    {
        Repeat(() => !Sys.Floor.IsSameRoom(Player.Loc, Sys.Floor.StairsLoc), Advance);
        Use(item => item.IsMagic);
    }

    private void HitAndRun()
    {
        Wave(Dir.S, 2);
        Repeat(() => Foe!.IsFullHp, Advance);
        var hasStruck = true;
        Repeat(() => Foe is not null, () =>
        {
            if (Distance > 1)
            {
                Sys.ExecutePlayerStepping();
            }
            else if (hasStruck = !hasStruck)
            {
                Strike();
            }
            else
            {
                Sys.ExecutePlayerMove(Dir.N, false, false);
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

    /// <summary>Gathers what lies about and puts on what can be worn.</summary>
    private void Prepare()
    {
        Walk(() => _bot.FindWay(loc => Sys.FindFieldItem(loc) is not null));
        if (Player.Items.Any(item => item.CanEquip))
        {
            Use(item => item.CanEquip);
        }
    }

    private void March() => Repeat(() => true, Advance);

    /// <summary>One step to the stairs, or one blow at whoever is in the way.</summary>
    private void Advance()
    {
        // A player who was warped onto the stairs steps off them first.
        var way = _bot.FindWay(loc => loc == Sys.Floor.StairsLoc || Player.Loc == Sys.Floor.StairsLoc)
            ?? (Distance == 1 ? null : _bot.FindWay(loc => Foe?.IsNeighbor(loc) is true));
        if (way is { } dir)
        {
            Sys.ExecutePlayerMove(dir, false, false);
        }
        else
        {
            Strike();
        }
    }

    private void Strike()
    {
        Player.UpdateDir(Foe is { } foe ? Player.Loc.Toward(foe.Loc) : Dir.S);
        Sys.ExecutePlayerAttack();
    }

    private void RestOr(Action act)
    {
        if (Player.IsFullHp)
        {
            act();
        }
        else
        {
            Sys.ExecutePlayerStepping();
        }
    }

    private void Aim(Enemy target, Dir dir, int distance)
    {
        WalkTo(Enumerable.Range(0, distance).Aggregate(target.Loc, (loc, _) => loc.Backward(dir)));
        Player.UpdateDir(dir);
    }

    private void Use(Func<DungeonItem, bool> isRight) => Do(() => Sys.ExecutePlayerUseItem(Player.Items.First(isRight), null));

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

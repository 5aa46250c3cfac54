using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.Runs;

public sealed class TurnTests : IDisposable
{
    private readonly Arena _arena = new();

    public TurnTests() => _arena.Prepare(new Loc(3, 3));

    private MainSystem Sys => _arena.Sys;

    /// <summary>Whoever acts twice a turn starts a new one only with every second act.</summary>
    [Theory]
    [InlineData(StatusType.None, 4)]
    [InlineData(StatusType.DoubleSpeed, 2)]
    public void AHastyHeroActsTwiceATurn(StatusType status, int turns)
    {
        Sys.Player.ForceApplyStatus(status, 100);
        var start = Sys.FloorTurnCount;
        Wait(acts: 4);

        Assert.Equal(turns, Sys.FloorTurnCount - start);
    }

    [Theory]
    [InlineData(StatusType.None, 2)]
    [InlineData(StatusType.DoubleSpeed, 4)]
    public void OnlyAHastyMonsterKeepsUpWithAHastyHero(StatusType status, int steps)
    {
        var monster = AddWalker(new Loc(3, 13));
        monster.ForceApplyStatus(status, 100);
        Sys.Player.ForceApplyStatus(StatusType.DoubleSpeed, 100);
        var start = monster.Loc;

        Wait(acts: 4);

        Assert.Equal(steps, start.ChebyshevDistance(monster.Loc));
    }

    /// <summary>Where it looks decides where it goes on in a passage.</summary>
    [Fact]
    public void AMonsterLooksTheWayItWent()
    {
        var monster = AddWalker(new Loc(1, 7));
        var start = monster.Loc;
        monster.PlayWalk(Dir.E);

        Wait(acts: 1);

        Assert.NotEqual(start, monster.Loc);
        Assert.Equal(start.Toward(monster.Loc), monster.Dir);
    }

    [Fact]
    public void ThingsFallOnTheNearestFreeCellAndAreLostWithoutOne()
    {
        var corner = new Loc(1, 1);
        var wasPlaced = new List<bool>();
        for (var i = 0; i < 9; i++)
        {
            wasPlaced.Add(_arena.AddItem(ItemCategoryType.Potion, corner));
        }

        Assert.DoesNotContain(false, wasPlaced);
        Assert.False(_arena.AddItem(ItemCategoryType.Potion, corner));
        Assert.Equal(9, _arena.CollectFieldItems().Count());
        Assert.All(_arena.CollectFieldItems(), item => Assert.InRange(_arena.ToDrawing(item.Loc).SquareDistance(corner), 0, 8));
    }

    /// <summary>It falls before a wall, under whom it hits, or at the end of its range.</summary>
    [Theory]
    [InlineData(Dir.N, 0, FindFrontResultType.Nothing, 3, 3)]
    [InlineData(Dir.N, 9, FindFrontResultType.Wall, 1, 3)]
    [InlineData(Dir.E, 9, FindFrontResultType.Character, 3, 6)]
    [InlineData(Dir.E, 2, FindFrontResultType.Nothing, 3, 5)]
    public void AThrownThingFliesUntilSomethingStopsIt(Dir dir, int range, FindFrontResultType type, int row, int col)
    {
        _arena.AddMonster("Knight", new Loc(3, 6));

        var found = Sys.FindFrontEnemy(Sys.Player.Loc, dir, range);

        Assert.Equal((type, new Loc(row, col)), (found.Type, _arena.ToDrawing(found.FallLoc)));
    }

    /// <summary>Everybody has chosen an act before the first of them begins.</summary>
    [Fact]
    public void NobodyHealsTheDead()
    {
        var (healer, victim) = (_arena.AddMonster("Healer", new Loc(3, 6)), _arena.AddMonster("Victim", new Loc(3, 4)));
        victim.HpData.Value = new HpData(1, 100);
        var skill = new Skill(SkillType.HealEnemy, [1, 20, 20]);

        Sys.AddAct(new ActPlayerAttack(_arena.Player, victim));
        Sys.AddAct(new ActEnemySkillAttack(healer, victim, null, SkillFactory.Create(skill, new SkillOwner(SkillOwnerType.Enemy, skill.Id, healer.Master, null, null))));
        Sys.ChangeGameState(GameState.Act);
        _arena.WaitForInput();

        Assert.Equal(0, victim.Hp);
    }

    [Fact]
    public void ALoafIsEatenOnce()
    {
        var loc = new Loc(3, 6);
        var eater = _arena.AddMonster("Eater", loc);
        _arena.AddItem(ItemCategoryType.Food, loc);
        var bread = Sys.FindFieldItem(eater.Loc)!;

        Sys.AddAct(new ActEnemyTakeBread(eater, bread));
        Sys.AddAct(new ActEnemyTakeBread(eater, bread));
        Sys.ChangeGameState(GameState.Act);
        _arena.WaitForInput();

        Assert.Single(Sys.Msg.Messages, static lines => string.Concat(lines).Contains("Bread"));
    }

    [Fact]
    public void WhoeverIsKnockedIntoAPassageSeesItOnTheMap()
    {
        var from = _arena.Player.Loc;
        var passage = from.Forward(Dir.E, 7);

        _arena.Player.UpdateLoc(passage);
        Sys.OnPlayerDisplaced(from);

        Assert.True(Sys.Floor.Map.MappingModel.IsVisitedPassage(passage));
    }

    public void Dispose() => _arena.Dispose();

    /// <summary>In the turn in which a monster comes it does nothing.</summary>
    private Enemy AddWalker(Loc loc)
    {
        var monster = _arena.AddMonster("Walker", loc);
        Wait(acts: 1);
        return monster;
    }

    private void Wait(int acts)
    {
        for (var act = 0; act < acts; act++)
        {
            Sys.ExecutePlayerStepping();
            _arena.WaitForInput();
        }
    }
}

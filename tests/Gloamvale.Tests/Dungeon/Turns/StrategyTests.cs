using InGame;
using Pelvane.Gloamvale;
using PvCommon;
using PvCommon.Graphs;
using PvCommon.Randoms;
using PvCommon.Tests.Base.Randoms;
using Quarn;

namespace Gloamvale.Tests.Dungeon.Turns;

public sealed class StrategyTests
{
    private readonly Strategy _strategy = new(new AStarPathFinder(100, true, 100));
    private readonly XorshiftRandom _random = new(1u);

    public StrategyTests()
    {
        Boot.Start();
        SceneAssets.Load();
        Config.ViewSetting(1, Screen.ReferenceSize);
        Global.KinemoraView = new QuarnObject("view").Transform;
    }

    /// <summary>@ is the player, digits are monsters of the given kind.</summary>
    [Theory]
    [InlineData("1 W, 2 W", StrategyType.Normal, "########", "#@++12##", "########")]
    [InlineData("2 E, 1 E", StrategyType.Runaway, "#######", "#@12++#", "#######")] // the first is barred, and asked again
    [InlineData("1 strikes, 2 W", StrategyType.Normal, "######", "#..2.#", "#@1..#", "######")]
    [InlineData("1 stays", StrategyType.Blocker, "######", "#@.1.#", "######")]
    [InlineData("1 W", StrategyType.NormalButCannotDirectAttack, "######", "#@.1.#", "######")]
    [InlineData("1 E", StrategyType.Runaway, "#########", "#@.1..++#", "#########")]
    [InlineData("1 E", StrategyType.NaiveRunaway, "#########", "#+++@1++#", "#########")]
    [InlineData("1 strikes", StrategyType.ArrowAttack, "########", "#@...1.#", "########")]
    [InlineData("1 strikes", StrategyType.ArrowAttack, "########", "#@..12.#", "########")] // one is in the other's line
    [InlineData("1 stays", StrategyType.Npc, "#####", "#@1.#", "#####")]
    public void MonstersActByTheirNature(string acts, StrategyType strategy, params string[] drawing) =>
        Assert.Equal(acts, Decide(new DrawnFloor(drawing, new EnemyMaster { StrategyId = strategy, StrategyValue1 = 5 })));

    [Theory]
    [InlineData("1 runs", "########", "#@++++1#", "########")]
    [InlineData("1 W, 1 strikes", "########", "#@+1+++#", "########")]
    [InlineData("1 strikes, 1 strikes", "########", "#@1++++#", "########")]
    public void AFastMonsterActsTwice(string acts, params string[] drawing) =>
        Assert.Equal(acts, Decide(new DrawnFloor(drawing, new EnemyMaster()), actCount: 2));

    [Theory]
    [InlineData(StatusType.Stealth, "1 W")] // it wanders on to the door
    [InlineData(StatusType.None, "1 strikes")]
    public void WhomNobodySeesNobodyStrikes(StatusType status, string acts)
    {
        var floor = new DrawnFloor(["#######", "+.1@..#", "#######"], new EnemyMaster());
        floor.Player.ApplyStatus(status);

        Assert.Equal(acts, Decide(floor));
    }

    [Fact]
    public void NobodyOpensAHouseOfMonstersBeforeThePlayer()
    {
        var floor = new DrawnFloor(["########", "#..++1+#", "########"], new EnemyMaster(), playerLoc: new Loc(1, 1));
        var room = floor.Floor.Rooms[0];
        room.IsEnemyHouse = true;
        floor.Enemies[0].UpdateLoc(new Loc(1, 3));
        Assert.Empty(Decide(floor));

        room.Enter();
        Assert.Equal("1 W", Decide(floor));
    }

    [Theory]
    [InlineData("1 strikes", "######", "#.1..#", "#....#", "#@...#", "######")] // its lower left cell touches the player
    [InlineData("1 W", "#######", "#@..1.#", "#.....#", "#######")]
    public void ALargeMonsterReachesFromAllItsCells(string acts, params string[] drawing) => Assert.Equal(
        acts, Decide(new DrawnFloor(drawing, new EnemyMaster { IsQuad = true, StrategyId = StrategyType.BossKnight })));

    [Fact]
    public void ACertainSkillTakesNoDraw()
    {
        var master = new EnemyMaster
        {
            Skill = new Skill(SkillType.DeepSleep, [3]),
            SkillConditionType = SkillConditionType.StraightLine,
            SkillConditionValue = 3,
            SkillInvokeProbability = 100,
        };
        var floor = new DrawnFloor(["########", "#@..1..#", "########"], master);

        Assert.Equal("1 uses its skill", Decide(floor, new ScriptedRandom()));
    }

    private string Decide(DrawnFloor floor, RandomBase? random = null, int actCount = 1)
    {
        floor.Enemies.ForEach(enemy => enemy.SetActCount(actCount));
        var acts = _strategy.Decide(floor.Enemies, [], floor.Player, floor.Player.Loc, floor.Floor, random ?? _random);
        return string.Join(", ", acts.Select(act => $"{act.Actor.Name} {Describe(act)}"));
    }

    private static string Describe(Act act) => act switch
    {
        ActEnemyMove move => act.Actor.Loc == move.NextLoc ? "stays" : $"{act.Actor.Loc.Toward(move.NextLoc)}",
        ActEnemyDoubleMove => "runs",
        ActEnemyStay => "stays",
        ActEnemySkillAttack => "uses its skill",
        ActEnemyAttackBase => "strikes",
        _ => act.GetType().Name,
    };
}

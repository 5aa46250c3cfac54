using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tests.Runs.Skills;

/// <summary>What depends on more than the kind of a skill.</summary>
public sealed class SkillRuleTests : IDisposable
{
    private readonly Arena _arena = new();

    public SkillRuleTests() => _arena.Prepare(new Loc(3, 3));

    [Theory]
    [InlineData(ItemCategoryType.Potion, 51)]
    [InlineData(ItemCategoryType.Food, 50)]
    [InlineData(ItemCategoryType.Crystal, 50)]
    public void OnlyAPotionMakesTheHealthyHealthier(ItemCategoryType type, int maxHp)
    {
        _arena.Player.HpData.Value = new HpData(50, 50);

        Use(new Skill(SkillType.CureHp, [30]), type);

        Assert.Equal(new HpData(maxHp, maxHp), _arena.Player.HpData.Value);
    }

    [Theory]
    [InlineData(SkillType.OffenseUp, 10, 20, 20)]
    [InlineData(SkillType.OffenseUp, 10, 5, 10)]
    [InlineData(SkillType.Confusion, 10, 20, 10)]
    public void OnlyLongerStrengthReplacesAStatus(SkillType type, int first, int second, int turns)
    {
        Use(new Skill(type, [first]));
        Use(new Skill(type, [second]));

        var status = type == SkillType.Confusion ? StatusType.Confusion : StatusType.OffenseUp;
        Assert.Equal(turns, _arena.Player.TryGetStatusRemainingTurns(status));
    }

    [Theory]
    [InlineData(6, 5, 54)] // it runs into the other, which is hurt too
    [InlineData(10, 7, 60)]
    public void WhomACrystalPushesStopsBeforeTheNext(int otherCol, int col, int otherHp)
    {
        var pushed = _arena.AddMonster("Pushed", new Loc(3, 4));
        var other = _arena.AddMonster("Other", new Loc(3, otherCol));

        Use(new Skill(SkillType.CrystalThrust, [3, 6, 100]));

        Assert.Equal((new Loc(3, col), otherHp), (_arena.ToDrawing(pushed.Loc), other.Hp));
    }

    [Fact]
    public void TheHeroBumpsAgainstTheWall()
    {
        var monster = _arena.AddMonster("Knight", new Loc(3, 4));

        _arena.Play(Create(new Skill(SkillType.Thrust, [9, 6])).Apply(monster, _arena.Player, _arena.Sys));

        Assert.Equal(new Loc(3, 1), _arena.ToDrawing(_arena.Player.Loc));
    }

    /// <summary>It covers (2, 5) to (3, 6) and lands behind the hero, who lands where it stood.</summary>
    [Fact]
    public void ALargeMonsterLeapsOverTheHero()
    {
        var monster = _arena.AddMonster("Dragon", new Loc(2, 5), isQuad: true);

        _arena.Play(Create(new Skill(SkillType.SwapLoc, [])).Hit(_arena.Player, monster, _arena.Sys));

        Assert.Equal(new Loc(3, 5), _arena.ToDrawing(_arena.Player.Loc));
        Assert.Equal(new Loc(2, 2), _arena.ToDrawing(monster.Loc));
    }

    [Fact]
    public void ABeamHitsALargeMonsterOftenButKillsItOnce()
    {
        var dragon = _arena.AddMonster("Dragon", new Loc(3, 6), isQuad: true);
        var victim = _arena.AddMonster("Victim", new Loc(3, 4), isQuad: true);
        var farewell = string.Format(TermDefinition.DungeonPage.MonsterDefeatMonsterMessageFormat, victim.Name);

        _arena.Play(Create(new Skill(SkillType.BossDragonBeam, [16, 16])).Apply(dragon, _arena.Player, _arena.Sys));

        Assert.Equal([dragon], _arena.Sys.GetEnemies());
        Assert.Single(_arena.Sys.Msg.Messages, lines => string.Join("\r\n", lines) == farewell);
    }

    public void Dispose() => _arena.Dispose();

    private void Use(Skill skill, ItemCategoryType type = ItemCategoryType.Magic) =>
        _arena.Play(Create(skill, type).Use(_arena.Player, _arena.Sys));

    private static SkillBase Create(Skill skill, ItemCategoryType type = ItemCategoryType.Magic) =>
        SkillFactory.Create(skill, new SkillOwner(SkillOwnerType.Item, skill.Id, itemMaster: new ItemMaster { Type = type }));
}

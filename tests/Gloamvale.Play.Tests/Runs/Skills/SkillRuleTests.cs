using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.Runs.Skills;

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

    [Theory]
    [InlineData(SkillType.IdentifyItem)]
    [InlineData(SkillType.RemoveCurse)]
    [InlineData(SkillType.RepairEquipment)]
    [InlineData(SkillType.CrystalRedrawBonusAbility)]
    [InlineData(SkillType.CrystalIncreaseUsageCountForWand)]
    public void NothingIsSpentBeforeATargetIsChosen(SkillType type)
    {
        var sys = _arena.Sys;
        var item = AddItem(new ItemMaster { Name = "Tool", Type = ItemCategoryType.Magic, Skill = new Skill(type, [1, 1]) });
        var cursed = AddItem(new ItemMaster { Id = 1, Name = "Sword", ImageId = 1, Type = ItemCategoryType.Weapon }, -1);
        cursed.SetCurse();
        cursed.Debug_AddBonusAbility(new Ability(AbilityType.DefenseUp, 1));
        var unknown = DungeonItemFactory.CreateWithValue(
            new ItemMaster { Id = 2, Name = "Wand", Type = ItemCategoryType.Wand }, 1, null, ItemIdentificationType.None);
        _arena.Player.AddItem(unknown);
        var (turn, draws) = (sys.FloorTurnCount, _arena.SaveRandom());

        AnsweringDialog.Item = null;
        sys.ExecutePlayerUseItem(item, null);
        _arena.WaitForInput();
        Assert.Equal(turn, sys.FloorTurnCount);
        Assert.Equal(draws, _arena.SaveRandom());
        Assert.Contains(item, _arena.Player.Items);

        AnsweringDialog.Item = sys.FindTargets(type).First();
        sys.ExecutePlayerUseItem(item, null);
        _arena.WaitForInput();
        Assert.Equal(turn + 1, sys.FloorTurnCount);
        Assert.DoesNotContain(item, _arena.Player.Items);
    }

    public void Dispose()
    {
        AnsweringDialog.Item = null;
        _arena.Dispose();
    }

    private DungeonItem AddItem(ItemMaster master, int value = 0)
    {
        var item = DungeonItemFactory.CreateWithValue(master, value, null, ItemIdentificationType.All);
        _arena.Player.AddItem(item);
        return item;
    }

    private void Use(Skill skill, ItemCategoryType type = ItemCategoryType.Magic) =>
        _arena.Play(Create(skill, type).Use(_arena.Player, _arena.Sys));

    private static SkillBase Create(Skill skill, ItemCategoryType type = ItemCategoryType.Magic) =>
        SkillFactory.Create(skill, new SkillOwner(SkillOwnerType.Item, skill.Id, itemMaster: new ItemMaster { Type = type }));
}

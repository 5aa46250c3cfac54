using Gloamvale.Content.Tables;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tests.Tables;

/// <summary>Whatever the game can do is also met by who plays it.</summary>
public sealed class VarietyTests
{
    /// <summary>Only other skills, or the game itself, make these.</summary>
    private static readonly SkillType[] InnerSkills =
    [
        SkillType.None, SkillType.Stealth, SkillType.DirectAttackReflection, SkillType.Awakening,
        SkillType.BreadPursuerDispelStatus, SkillType.SelfDestruction,
    ];

    private readonly CacheMasterRepository _masters = new(TableBuild.Read(TableBuild.ReadFiles(), new Mistakes())[LanguageCode.En]);

    [Fact]
    public void EveryMonsterItemAndTrapIsMetSomewhere()
    {
        var enemies = CollectEnemies();
        Assert.Empty(_masters.Enemys.Except(enemies).Select(enemy => enemy.Name));
        Assert.Empty(_masters.Items.Except(CollectItems(enemies)).Select(item => item.Name));
        var drawnTraps = _masters.FixedFloors.SelectMany(floor => new InGame.FixedFloorReader(floor).ReadTrapDataArray() ?? []).Select(data => data.TrapId);
        Assert.Empty(_masters.Traps.ExceptBy(_masters.FloorTraps.Select(row => row.TrapId).Concat(drawnTraps), trap => trap.Id).Select(trap => trap.Name));
    }

    [Fact]
    public void EverySkillStrategyAndMotionOccurs()
    {
        AssertAllOccur(
            _masters.Enemys.Select(enemy => enemy.SkillId).Concat(_masters.Items.Select(item => item.SkillId)).Concat(_masters.Traps.Select(trap => trap.Skill!.Id)),
            InnerSkills);

        AssertAllOccur(_masters.Enemys.Select(enemy => enemy.StrategyId), StrategyType.Npc);
        AssertAllOccur(_masters.Enemys.Select(enemy => enemy.SkillConditionType));
        AssertAllOccur(_masters.Enemys.Select(enemy => enemy.AttackMotionId));
        AssertAllOccur(_masters.Enemys.Where(enemy => enemy.SkillId != SkillType.None).Select(enemy => enemy.SkillMotionId));
        AssertAllOccur(_masters.Dungeons.Select(dungeon => dungeon.DungeonType));
    }

    [Fact]
    public void EveryAbilityOccurs() => AssertAllOccur(
        _masters.Items.Select(item => item.Abilities)
            .Concat(_masters.Enemys.Select(enemy => enemy.Abilities))
            .Concat(_masters.Characters.Select(hero => hero.Abilities))
            .SelectMany(abilities => abilities ?? [])
            .Concat(_masters.BonusAbilityLotterys.SelectMany(lottery => lottery.LotteryTables).SelectMany(table => table.Items).Select(item => item.Ability))
            .Select(ability => ability.Id),
        AbilityType.None);

    [Fact]
    public void WhatHeadgearHeroesAndBonusesCanDoIsNamed() => Assert.DoesNotContain(
        "",
        _masters.Items.Where(static item => item.Type == ItemCategoryType.Headgear).SelectMany(item => item.Abilities ?? [])
            .Concat(_masters.Characters.SelectMany(hero => hero.Abilities ?? []))
            .Concat(_masters.BonusAbilityLotterys.SelectMany(lottery => lottery.LotteryTables).SelectMany(table => table.Items).Select(item => item.Ability))
            .Select(ability => AbilityTextFormatter.Format(ability, isDetail: false)));

    private static void AssertAllOccur<T>(IEnumerable<T> used, params T[] notAuthored)
        where T : struct, Enum => Assert.Empty(Enum.GetValues<T>().Except(used).Except(notAuthored));

    /// <summary>Those of the floors, and those that come out of them.</summary>
    private HashSet<EnemyMaster> CollectEnemies()
    {
        var enemies = _masters.FloorEnemys.Select(row => row.EnemyMaster!)
            .Concat(_masters.FloorSettings.SelectMany(setting => setting.FloorPrearrangedEnemies ?? []).Select(enemy => enemy.EnemyMaster!))
            .Concat(_masters.FixedFloors.SelectMany(floor => new InGame.FixedFloorReader(floor).ReadEnemyDataArray() ?? []).Select(data => _masters.GetEnemy(data.EnemyId)!).Where(enemy => enemy.IsBoss || enemy.DropCrystal is null))
            .Concat((_masters.DungeonSettingMaster.GuardianEvents ?? []).Select(guardian => _masters.GetEnemy(guardian.GuardianEnemyMasterId)).OfType<EnemyMaster>())
            .Append(_masters.GetEnemy(InGame.Enemy.MortigolemId)!)
            .ToHashSet();
        enemies.UnionWith(enemies.Select(enemy => enemy.SecondFormEnemyMaster).OfType<EnemyMaster>().ToList());
        return enemies;
    }

    private HashSet<ItemMaster> CollectItems(IEnumerable<EnemyMaster> enemies)
    {
        var ids = _masters.FloorItems.Select(row => row.ItemId)
            .Concat(enemies.Select(enemy => enemy.DropCrystal?.ItemMasterId ?? 0))
            .Concat(_masters.Gifts.SelectMany(gift => gift.Items).Select(item => item.ItemMasterId))
            .Concat(_masters.Shops.SelectMany(shop => shop.GetRewardItems()).Select(item => item.ItemMasterId))
            .Concat(_masters.Expeditions.SelectMany(expedition => expedition.Rewards).Select(item => item.ItemMasterId))
            .Concat(_masters.Expeditions.SelectMany(expedition => expedition.JustOnceItemLotteryTable?.Rewards ?? []).Select(item => item.ItemMasterId))
            .Append(_masters.DungeonSettingMaster.RottenFoodItemMasterId);
        return [.. ids.Select(id => _masters.GetItem(id)).OfType<ItemMaster>()];
    }
}

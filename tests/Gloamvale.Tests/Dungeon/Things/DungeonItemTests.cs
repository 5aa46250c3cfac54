using InGame;
using Pelvane.Gloamvale;
using PvCommon.Tests.Base.Randoms;

namespace Gloamvale.Tests.Dungeon.Things;

public sealed class DungeonItemTests
{
    private static readonly ItemMaster[] Kinds =
    [
        .. Enumerable.Range(0, 5).Select(i => new ItemMaster { Id = 500 + i, Name = $"Cure {i}", Description = "Heals.", Type = ItemCategoryType.Potion }),
        new ItemMaster { Id = 600, Name = "Wand of Fire", Type = ItemCategoryType.Wand },
        new ItemMaster { Id = 400, Name = "Bread", Type = ItemCategoryType.Food },
    ];

    // The two draws leave the words as they are.
    private readonly AliasMaker _aliases = new(Kinds, new AliasMaster { Aliases = ["Red", "Blue"] }, new ScriptedRandom(0, 1));

    public DungeonItemTests() => DungeonItemFactory.Initialize(7, _aliases);

    [Fact]
    public void EveryUnknownKindHasANameOfItsOwn()
    {
        Assert.Equal(
            ["Redの薬", "Blueの薬", "Red1の薬", "Blue1の薬", "Red2の薬", "Blue2の杖", "Bread"],
            Kinds.Select(_aliases.GetAlias));
        Assert.Throws<ArgumentException>(() => new AliasMaker(Kinds, new AliasMaster { Aliases = [] }, new ScriptedRandom()));
    }

    [Fact]
    public void AnItemBecomesKnownStepByStep()
    {
        var (potion, wand) = (Create(Kinds[0]), Create(Kinds[5], value: 3));
        Assert.Equal("<color=#66FF66>Redの薬</color>", potion.DisplayNameWithColor);
        Assert.Equal("未鑑定", potion.Desc);

        potion.IdentifyIndirectly();
        wand.IdentifyIndirectly();
        Assert.Equal(("<color=#FFFFFF>Cure 0</color>", false), (potion.DisplayNameWithColor, potion.IsUnidentified));
        Assert.Equal(("<color=#66FF66>Wand of Fire</color>", true), (wand.DisplayNameWithColor, wand.IsUnidentified));

        wand.IdentifyDirectly();
        wand.IdentifyIndirectly();
        Assert.Equal("<color=#FFFFFF>Wand of Fire[3]</color>", wand.DisplayNameWithColor);

        var wayOut = new ItemMaster { Type = ItemCategoryType.Magic, Skill = new Skill(SkillType.EscapeDungeon, null) };
        Assert.False(Create(wayOut).IsUnidentified);
    }

    [Fact]
    public void WearAndCareHaveLimits()
    {
        var sword = Cast.CreateItem(ItemCategoryType.Weapon, value: 9); // limited to 5
        Assert.Equal((false, false, 5), (sword.CanUpgradeStrength(), sword.UpgradeStrength(1), sword.Value));
        Assert.True(sword.DowngradeStrength(20, -3));
        Assert.False(sword.DowngradeStrength(1, -3));
        Assert.True(sword.UpgradeStrength(99));
        Assert.Equal(5, sword.Value);
    }

    [Fact]
    public void NewItemsDrawTheirBonusAndThenTheirValue()
    {
        var bonus = new Ability(AbilityType.OffenseUp, 3);
        var dungeon = new DungeonMaster
        {
            BonusAbilityRankLotteryTables =
            [
                new BonusAbilityRankLotteryTable { MaxFloor = 5, Items = [] },
                new BonusAbilityRankLotteryTable { MaxFloor = 5, Items = [new BonusAbilityRankLotteryItem { Value = 1, Probability = 50 }] },
            ],
        };
        var swordKind = new ItemMaster { Id = 100, Rank = 2, Type = ItemCategoryType.Weapon, StrengthUpgradeUpperLimit = 9 };
        _ = new CacheMasterRepository(
            new[] { swordKind },
            new[] { dungeon },
            new[]
            {
                new BonusAbilityLotteryMaster
                {
                    Type = ItemCategoryType.Weapon,
                    LotteryTables =
                    [
                        new BonusAbilityLotteryTable { Rank = 3, Items = [new BonusAbilityLotteryItem { Ability = bonus, Probability = 10_000 }] },
                    ],
                },
            });

        var draws = new ScriptedRandom(49, 9_999, 99);
        var sword = DungeonItemFactory.Create(swordKind, dungeon, floor: 7, draws, ItemIdentificationType.All);
        Assert.Equal((3, 2, 0, 7), (sword.BonusAbility!.CorrectedRank, sword.Value, draws.Left, sword.Id));
        Assert.Equal(3, sword.GetAbilitySumValue(AbilityType.OffenseUp));
        Assert.Null(DungeonItemFactory.Create(swordKind, dungeon, floor: 11, new ScriptedRandom(50), ItemIdentificationType.All).BonusAbility);
        Assert.Equal(9, DungeonItemFactory.GetItemIdCounter());
    }

    private static DungeonItem Create(ItemMaster kind, int value = 0) =>
        DungeonItemFactory.CreateWithValue(kind, value, null, ItemIdentificationType.None);
}

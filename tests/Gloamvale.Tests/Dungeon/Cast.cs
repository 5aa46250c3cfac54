/*
 * Supplies dungeon tests with a player, enemies and items built by the real factories from small
 * master rows. The constructor starts a scene and initializes the static DungeonItemFactory, so a
 * Cast has to exist before the static CreateItem is used.
 */
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Tests.Base.Randoms;

namespace Gloamvale.Tests.Dungeon;

/// <summary>A hero and monsters with numbers that are easy to reckon with.</summary>
internal sealed class Cast
{
    public Cast()
    {
        SceneAssets.StartScene();
        // The experience thresholds are 0, 10 and 30, and the attack base rises by 2 per level: 5,
        // 7, 9.
        Masters = new MasterGetter(new CacheMasterRepository(
            new GameSettingMaster[] { Setting },
            new[]
            {
                new PlayerExpMaster { Level = 1, AttackBaseValue = 5 },
                new PlayerExpMaster { Level = 2, AttackBaseValue = 7, Exp = 10 },
                new PlayerExpMaster { Level = 3, AttackBaseValue = 9, Exp = 30 },
            }));
        // The alias lists and the random script are empty, so nothing is prepared for items that
        // need an alias or a draw.
        DungeonItemFactory.Initialize(1, new AliasMaker([], new AliasMaster { Aliases = [] }, new ScriptedRandom()));
    }

    public static GameSettingMasterDungeon Setting { get; } = new()
    {
        Id = (int)GameSettingMasterType.Dungeon,
        PlayerMaxHp = 50,
        PlayerMaxPower = 10,
        PlayerSatietyDecTurns = 2,
        PlayerHpNaturalHealing = 100,
        PlayerHpAlertThreshold = 25,
        PlayerSatietyAlertThreshold = 20,
        EnemyAttackHitProbability = 90,
        EnemyArrowHitProbability = 50,
    };

    public MasterGetter Masters { get; }

    /// <summary>
    /// The player starts with 40 hit points at (3, 4), while the setting has a maximum of 50.
    /// </summary>
    public Player CreatePlayer(params Ability[] abilities) => PlayerFactory.Create(
        19,
        new CharacterMaster { InitialHp = 40, Power = 8, ItemMaxCount = 4, CrystalMaxCount = 1, Abilities = abilities },
        new Loc(3, 4),
        Masters,
        1,
        false,
        null);

    /// <summary>
    /// Changes the master it is given: the name is always overwritten, and zero hit points or a
    /// zero image become 10 and 1. An enemy with 0 hit points therefore cannot be asked for.
    /// </summary>
    public static Enemy CreateEnemy(EnemyMaster master)
    {
        master.Name = "Slime";
        master.Hp = master.Hp == 0 ? 10 : master.Hp;
        master.ImageId = master.ImageId == 0 ? 1 : master.ImageId;
        return EnemyFactory.Create(master, new Loc(5, 5), Setting);
    }

    /// <summary>
    /// The item is fully identified and named after its type and id, such as "Weapon 1".
    /// </summary>
    public static DungeonItem CreateItem(ItemCategoryType type, int id = 1, int value = 0, int strength = 0, params Ability[] abilities) =>
        DungeonItemFactory.CreateWithValue(
            new ItemMaster
            {
                Id = id,
                Name = $"{type} {id}",
                Type = type,
                Strength = strength,
                StrengthUpgradeUpperLimit = 5,
                Abilities = abilities,
            },
            value,
            null,
            ItemIdentificationType.All);
}

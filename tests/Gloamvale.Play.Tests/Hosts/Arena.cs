/*
 * Sets up a small dungeon run from hand-made tables, in which hits, damage and limits are fixed,
 * so that tests can state exact results. The constructor starts the run and waits for the first
 * turn; Prepare then clears the floor and gives the hero known values, after which monsters, items
 * and traps are added. Places are given as row and column of the drawing and shifted by the origin
 * to the real floor, except where a method says otherwise. Play and WaitForInput drive the frames
 * while the game acts.
 */
using System.Collections;
using Gloamvale.Content.Tables;
using InGame;
using Pelvane.Gloamvale;
using PvCommon;
using PvCommon.Randoms;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests;

/// <summary>A floor of two rooms and a passage, in a world whose numbers are easy to reckon with.</summary>
internal sealed class Arena : IDisposable
{
    /// <summary>
    /// The id of the Golem, which is also the floor's only entry in the enemy table and the shape
    /// behind a mimic.
    /// </summary>
    public const int OtherKind = 2;
    /// <summary>
    /// Item ids are the category's number times 100, so the fifth category has its item at 500.
    /// CreateItem and CreateItemMaster both rely on this.
    /// </summary>
    public const int Potion = 500;
    public const int FireWand = 700;
    public const int Arrow = 300;

    /// <summary>
    /// Shared by the dungeon, its first floor, the floor setting and the fixed map, which refer to
    /// each other by it.
    /// </summary>
    private const int DungeonId = 900;

    private static readonly Ability[] Wards =
        [.. Enum.GetValues<AbilityType>().Where(type => $"{type}".StartsWith("NoEffect", StringComparison.Ordinal)).Select(type => new Ability(type, 100))];

    /// <summary>
    /// Row 3, column 3 holds the '@' from which the origin is reckoned, so moving it means changing
    /// the constructor too. The rows must be equally long, because CollectFieldItems takes the
    /// width from the first.
    /// </summary>
    private static readonly string[] Drawing =
    [
        "#######################",
        "#.......######........#",
        "#.......######........#",
        "#..@..................#",
        "#.......######........#",
        "#.......######...>....#",
        "#######################",
    ];

    private readonly RunHost _host;
    private readonly Loc _origin;

    public Arena()
    {
        _host = new RunHost(new EmptyStorage(), CreateTables());
        _host.Start(DungeonId, seed: 1);
        _host.StepUntil(() => Sys.GameState == GameState.WaitInput);
        // The hero still stands on the '@' here. If that is (8, 10) on the floor, the origin is
        // (5, 7), and the stairs at (5, 17) in the drawing are at (10, 24).
        _origin = Sys.Player.Loc - new Loc(3, 3);
    }

    public MainSystem Sys => _host.System;

    public FrameLoop Loop => _host.Loop;

    public Player Player => Sys.Player;

    /// <summary>Brings the hero, hurt, hungry and weak, to a place of an empty floor. He faces east.</summary>
    /// <param name="loc">In the drawing, as all places.</param>
    /// <param name="isWarded">Whether he is safe from whatever abilities protect from.</param>
    public void Prepare(Loc loc, bool isWarded = false)
    {
        // Iterates over a copy, since the loop removes enemies from the run.
        foreach (var enemy in Sys.GetEnemies().ToArray())
        {
            Sys.RemoveEnemy(enemy, DeathCauseType.System);
        }

        Sys.ClearFieldItems();
        Array.ForEach(Sys.FieldTraps, Sys.RemoveFieldTrap);

        // The reset and the level-up come before the values below, so that 20 of 50 hit points and
        // the rest hold whatever those two change.
        Player.Reset(_host.Game.Masters.Characters.First(), Sys.MasterGetter);
        Player.OnFloorMoving();
        Player.UpdateLoc(_origin + loc);
        Player.PlayWalk(Dir.E);
        Player.ForceLevelUp(Sys.MasterGetter.PlayerExpTable, new XorshiftRandom(1u));
        Player.HpData.Value = new HpData(20, 50);
        Player.SatietyData.Value = new SatietyData(50, 100);
        Player.DamagePower(3);
        Player.Gold.Value = 500;
        Player.AddItem(CreateItem(ItemCategoryType.Food));
        Wear(ItemCategoryType.Weapon, 2);
        Wear(ItemCategoryType.Shield, 1);
        if (isWarded)
        {
            // The accessory's master carries the wards, so wearing it is all the protection needs.
            Wear(ItemCategoryType.Accessory);
        }

        Sys.ForgetMinimap();

        // Every test draws the same numbers.
        _host.Reseed(5);

        // Puts the item into the bag first and then equips it. EquipWeapon serves the shield and
        // the accessory as well.
        void Wear(ItemCategoryType type, int value = 0)
        {
            var item = CreateItem(type, value);
            Player.AddItem(item);
            Player.EquipWeapon(item);
        }
    }

    /// <summary>Puts a monster on the floor that has lost 40 of its 100 hit points and looks at the hero.</summary>
    public Enemy AddMonster(string name, Loc loc, bool isWarded = false, bool isQuad = false)
    {
        // A new master for each monster, so its name, size and abilities can differ without
        // touching the Slime in the tables, which has the same id.
        var kind = CreateKind(1, name);
        (kind.IsQuad, kind.Abilities) = (isQuad, isWarded ? Wards : []);
        var monster = Sys.CreateEnemy(kind, _origin + loc, Dir.W, isActImmediately: false);
        monster.HpData.Value = new HpData(60, 100);
        // Replaces the west it was created with, as the hero may stand on any side.
        monster.TurnAround(Player);
        return monster;
    }

    public bool AddItem(ItemCategoryType type, Loc loc) => Sys.DropDiscovered(CreateItem(type), _origin + loc);

    /// <param name="loc">On the floor, unlike the other places.</param>
    public void AddMimic(Loc loc)
    {
        Sys.DropDiscovered(CreateItem(ItemCategoryType.Potion), loc);
        // The item is looked up at the very place it was dropped on, so the place must be free and
        // able to hold one; otherwise this finds nothing and throws, or changes another item.
        Sys.FindFieldItem(loc)!.Item.SetMimic(OtherKind);
    }

    public void AddTrap(Loc loc) => Sys.AddFieldTrap(FieldTrapFactory.Create(Sys.Masters.Traps.First(), _origin + loc));

    public DungeonItem CreateItem(ItemCategoryType type, int value = 0) => DungeonItemFactory.CreateWithValue(
        Sys.MasterGetter.FindItemMaster((int)type * 100)!, value, null, ItemIdentificationType.All);

    /// <summary>Plays a routine to its end, and fails when it does.</summary>
    public void Play(IEnumerator routine)
    {
        var playing = TaskHelper.StartCoroutine(routine, CancellationToken.None, Sys);
        _host.StepUntil(() => playing.IsCompleted);
        // The task is complete by now, so this does not block; it rethrows the routine's own
        // exception, not one wrapped in an AggregateException.
        playing.GetAwaiter().GetResult();
    }

    /// <summary>Goes on until the hero may act again.</summary>
    public void WaitForInput()
    {
        // Right after an action the state may still be WaitInput from the turn before, and the
        // wait below would end at once. Ten frames let the action begin.
        _host.Loop.Step(10);
        _host.StepUntil(() => Sys.GameState == GameState.WaitInput);
    }

    /// <summary>Ends the run and watches it again from its last snapshot, as the result window offers it.</summary>
    /// <param name="meanwhile">What the player does in each frame.</param>
    public void WatchReplay(Action meanwhile)
    {
        // The replay must be taken from the running dungeon, before the next line quits it.
        var replay = ReplayBuffer.From(Sys.ReplayManager.CreateReplayData(DungeonResultType.GiveUp));
        Sys.QuitDungeon(isSaveInterruptionData: false);
        _host.Replay(new ReplayManager(int.MaxValue, replay, null, null, isRestoreFromInterruption: false));
        _host.StepUntil(() =>
        {
            // Runs before the check, so it is called at least once, even if the run has already
            // ended.
            meanwhile();
            return _host.Run.IsCompleted;
        });
    }

    /// <summary>
    /// Copies the state without drawing a number, so a test can compare two copies to see whether
    /// anything was drawn in between.
    /// </summary>
    public byte[] SaveRandom()
    {
        var state = new byte[Sys.Random.StateLength];
        Sys.Random.SaveState(state, 0);
        return state;
    }

    public Loc ToDrawing(Loc loc) => loc - _origin;

    /// <summary>
    /// Goes through the drawing row by row and from left to right, which fixes the order of the
    /// results. The query is lazy: enumerating it again looks at the floor again.
    /// </summary>
    public IEnumerable<FieldItemContentModel> CollectFieldItems() =>
        from row in Enumerable.Range(0, Drawing.Length)
        from col in Enumerable.Range(0, Drawing[0].Length)
        let item = Sys.FindFieldItem(_origin + new Loc(row, col))
        where item is not null
        select item;

    public void Dispose() => _host.Dispose();

    private static EnemyMaster CreateKind(int id, string name) => new()
    {
        Id = id,
        Name = name,
        Description = "",
        ImageId = 1,
        Hp = 100,
        Atk = 10,
        Def = 5,
        Exp = 7,
        SkillConditionValue = 3,
    };

    private static Array[] CreateTables()
    {
        var settings = TableBuild.Read(TableBuild.ReadFiles(), new Mistakes())[LanguageCode.Ja].OfType<GameSettingMaster[]>().Single();
        // This is an element of the settings array, not a copy, so the changes below reach the
        // table that is returned. Hits are certain, criticals do not happen, and damage has no
        // spread, as its lowest and highest coefficients are both 100.
        var setting = settings.OfType<GameSettingMasterDungeon>().Single();
        (setting.PlayerAttackHitProbability, setting.PlayerArrowHitProbability, setting.TrapArrowHitProbability) = (100, 100, 100);
        (setting.PlayerCriticalHitProbability, setting.PlayerCriticalDamageCoefficient) = (0, 150);
        (setting.DamageMinCoefficient, setting.DamageMaxCoefficient) = (100, 100);
        (setting.PlayerMaxHp, setting.PlayerMaxPower, setting.EnemyFloorMaxCount) = (52, 11, 20);
        (setting.EquipmentCorrectionValueLowerLimit, setting.IncreaseUpperLimit) = (-5, 5);
        (setting.RottenFoodItemMasterId, setting.EnemyArrowItemId) = ((int)ItemCategoryType.Food * 100 + 1, Arrow);

        // The order matters: the name at index i gets the id (i + 1) * 100 and thereby category i
        // + 1. Bread, at index 3, becomes 400.
        string[] itemNames = ["Sword", "Shield", "Arrow", "Bread", "Potion", "Scroll", "Wand", "Gold", "Ring", "Crystal"];
        // Floors 900 and 901 share setting 900, so the stairs lead to the same drawing again.
        // Levels 1 to 4 need 0, 10, 30 and 60 experience and have attack values of 5 to 8.
        return
        [
            settings,
            new[] { CreateKind(1, "Slime"), CreateKind(OtherKind, "Golem") },
            itemNames.Select((name, i) => CreateItemMaster((i + 1) * 100, name))
                .Append(CreateItemMaster(setting.RottenFoodItemMasterId, "Mould")).ToArray(),
            new[] { new BonusAbilityLotteryMaster { Type = ItemCategoryType.Shield, LotteryTables = [new() { Rank = 1, Items = [new() { Ability = new(AbilityType.DefenseUp, 3), Probability = 10_000 }] }] } },
            new[] { new DungeonMaster { Id = DungeonId, FloorId = DungeonId, FloorCount = 2, DungeonName = "", Description = "" } },
            new[] { new FloorMaster { Id = DungeonId, SettingId = DungeonId }, new FloorMaster { Id = DungeonId + 1, SettingId = DungeonId } },
            new[] { new FloorSettingMaster { Id = DungeonId, FixedFloorId = DungeonId, EnemyPopupTurns = 0 } },
            new[] { new FixedFloorMaster { Id = DungeonId, MapData = string.Join('\n', Drawing.Select(line => string.Join(',', line.Select(ToCell)))) } },
            new[] { new FloorEnemyMaster { Id = 1, SettingId = DungeonId, EnemyId = OtherKind, Probability = 100 } },
            new[] { new FloorItemMaster { Id = 1, SettingId = DungeonId, ItemId = Potion, Probability = 100 } },
            new[] { 0, 10, 30, 60 }.Select((exp, i) => new PlayerExpMaster { Id = i + 1, Level = i + 1, Exp = exp, AttackBaseValue = 5 + i }).ToArray(),
        ];
    }

    /// <summary>
    /// The category comes from the id by whole division, so the mould at 401 is still of category
    /// 4, like the bread at 400. Only the potion and the wand have a skill.
    /// </summary>
    private static ItemMaster CreateItemMaster(int id, string name) => new()
    {
        ImageId = 1,
        Id = id,
        Name = name,
        Description = "",
        Type = (ItemCategoryType)(id / 100),
        Strength = 3,
        Abilities = (ItemCategoryType)(id / 100) == ItemCategoryType.Accessory ? Wards : [],
        StrengthUpgradeUpperLimit = 5,
        Skill = id switch
        {
            Potion => new Skill(SkillType.SimpleCureHp, [10]),
            FireWand => new Skill(SkillType.IceRod, [5, 5]),
            _ => null,
        },
    };

    /// <summary>
    /// Any character without a case becomes 0, just like a dot. The row start "#..@" is written to
    /// the map as "-1,0,0,120".
    /// </summary>
    private static int ToCell(char cell) => cell switch { '#' => -1, '>' => 96, '@' => 120, _ => 0 };
}

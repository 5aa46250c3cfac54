using System.Collections;
using System.Runtime.CompilerServices;
using System.Text;
using System.Text.RegularExpressions;
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace Gloamvale.Play.Tests.Runs.Skills;

public sealed partial class SkillTests : IDisposable
{
    /// <summary>
    /// Every kind with its values and its ways: used, hitting somebody, on an item (t), by a monster (a), beside a blow (s).
    /// </summary>
    private const string Kinds = """
        CureHp 30 uh, Bread 40 u, MoldyBread 10 u, RecoverPower uh, RecoverPersistentPoison uh, Elixir uh, CureHpAndHunger 30 20 uh,
        SimpleCureHp 30 u, SimpleDamage 3 8 u, FrontLineDamage 10 10 uh, Thrust 2 6 1 2 a, IceRod 10 10 h,
        DeepSleep 5 uha, Confusion 5 uha, Eyewash 5 u, OffenseUp 5 u, DefenseUp 5 u, DoubleSpeed 5 uha, Blind 5 3 uh, HalfSpeed 5 uha,
        Invincible 5 u, PersistentPoison 5 2 10 1 uha, PromiseCrystalDrop 5 uha, Shadowbind 5 uha, TimeBomb 5 0 1 uh, Adversity 5 150 200 uha,
        EnemyCaptureSuccessRateUp 5 200 h, EnemyCaptureSuccessPromise 5 h, Seal 5 uha,
        Warp uh, SwapLoc h, DowngradeEquippedWeapon 1 ua, DowngradeEquippedShield 1 ua, DecreaseSatiety 10 u, MoveNextFloor u,
        DowngradeEquippedWeaponOrShield 1 ua, DamageInRoom 10 12 u, IdentifyItem t, EnemyTransformation 0 h, DisplayMinimap u,
        UpgradeEquippedWeapon 1 0 3 u, UpgradeEquippedSheild 1 100 3 u, RevealFloorItemAll u, RevealFloorEnemyAll u, EnemyDivision h,
        MaxHpUp 1 5 uh, MaxPowerUp 5 5 uh, MaxSatietyUp 5 5 uh, LevelUp uh, EscapeDungeon 1 u, RemoveCurse t, Revive uh, SwapHp h, HalveHp h,
        DeepSleepInRoom 5 u, ForgetMinimapAndIncreaseSatiety 30 u, RouletteEnemyTransformation 2 100 h, RepairEquipment t,
        BlindnessInRoom 5 3 u, FireOrDoubleSpeed 700 h, RandomPotion uh,
        TrapArrow 5 9 300 u, SummonEnemyAround 0 u, Blast 0 u, Alert u, DecayBread u, Trip 2 u, RemoveEquipment u, TrapCurse u,
        HealEnemy 5 10 20 a, FireBreath 5 9 a, BossSkillAttack 5 9 a, BossDragonBeam 5 9 a, BabyDragonFireBreath 5 9 a, BlockerAttack 5 9 a,
        ShamanAttack 5 9 a, SideEffectCurseEquipment s, ReflectorIceAttack 5 9 a, BreadPursuerLongDistanceAttack 5 9 a,
        SideEffectPoison 5 2 10 1 s, PinkQueenSlime 5 a, Mimic a, StealGold a, StealItem a, SwordSlimeFusion 2 a, DowngradeShieldAttack 1 a,
        AdditionalDowngradeShieldAttack 1 a, AdditionalPersistentPoison 5 2 10 1 a, RaccoonTransformation a, LevelDown a,
        AdditionalCurseEquipment a, AdditionalDowngradeEquippedWeaponOrShield 1 a, KingSlimeSkill 5 9 a, MotherSlimeSkill 5 9 a,
        CrystalHeal 30 u, CrystalHealAndCurePoison 30 u, CrystalSatisfiedAndElixir u, CrystalHealHpAndSatiety 30 40 u, CrystalHealAndWarp 30 u,
        CrystalHealHpAndElixir 30 u, CrystalAttackFront1 3 150 1 u, CrystalAttackFront3 150 1 u, CrystalSuccessiveAttack 2 3 u,
        CrystalAttackAndWarp u, CrystalDestruct 10 12 u, CrystalDestructAndHalfSpeed 10 12 5 u, CrystalShoot3 3 u, CrystalThroughShoot3 3 u,
        CrystalAttackFrontForCriticalHit u, CrystalAttackFront 200 u, CrystalFireballThrough 10 12 u, CrystalFireballFront3 10 12 u,
        CrystalThrust 3 6 100 u, CrystalIceFront 10 12 u, CrystalPercentageDamageInFloor 25 u,
        CrystalAttackFront3AndItemDropProbabilityBonus 150 1 50 u, CrystalAttackAndHalfSpeed 5 100 u, CrystalAroundDamage 10 12 u,
        CrystalConfusionInRoom 5 u, CrystalHalfSpeedInRoom 5 u, CrystalPersistentPoisonInRoom 5 2 10 u, CrystalDeepSleepInRoom 5 u,
        CrystalShadowbindInRoom 5 u, CrystalDirectAttackReflection 5 50 u, CrystalStealItemAndWarp u, CrystalWarpStairsRoom u,
        CrystalEnemyTransformationInRoom 0 u, CrystalEnemyTransformationToTargetInRoom 2 u, CrystalRedrawBonusAbility 0 t,
        CrystalNoEffectDowngradeEquippedShield u, CrystalAttackAndStealItemAndWarp u, CrystalIncreaseUsageCountForWand 2 4 t,
        CrystalStealth 5 u, CrystalSpark 10 12 u, CrystalBreakTrap 10 u, CrystalExpBonus 50 u
        """;

    /// <summary>No item, trap or monster has these. Other kinds contain them, or the game itself sets them.</summary>
    private static readonly string[] InnerKinds = ["None", "Stealth", "DirectAttackReflection", "Awakening", "BreadPursuerDispelStatus", "SelfDestruction"];

    private static readonly (string Name, Loc Loc)[] RoomMonsters = [("Ahead", new(3, 4)), ("Aside", new(2, 4)), ("Far", new(3, 17))];

    private static readonly Dictionary<string, (Loc Hero, (string Name, Loc Loc)[] Monsters)> Places = new()
    {
        ["room"] = (new(3, 3), RoomMonsters),
        ["passage"] = (new(3, 9), [("Ahead", new(3, 10)), ("Aside", new(2, 4)), ("Far", new(3, 17))]),
        ["alone"] = (new(3, 3), [("Far", new(3, 17))]),
        ["warded"] = (new(3, 3), RoomMonsters),
    };

    private readonly Arena _arena = new();

    /// <summary>
    /// Compares what each kind says, changes and draws with the reviewed list beside this test. Run it with
    /// UPDATE_SKILLS=1 to write the list anew, and read what has changed.
    /// </summary>
    [Fact]
    public void EveryKindDoesWhatWasReviewed()
    {
        var kinds = SplitKinds().Split(Kinds);
        Assert.Empty(Enum.GetNames<SkillType>().Except(InnerKinds).Except(kinds.Select(static kind => kind.Split(' ')[0])));

        var file = FindFile();
        var outcomes = string.Concat(kinds.Select(Describe));
        if (Environment.GetEnvironmentVariable("UPDATE_SKILLS") == "1")
        {
            File.WriteAllText(file, outcomes);
        }

        Assert.Equal(File.ReadAllText(file), outcomes);
    }

    public void Dispose() => _arena.Dispose();

    private static string FindFile([CallerFilePath] string test = "") => Path.Combine(Path.GetDirectoryName(test)!, "skills.txt");

    [GeneratedRegex(@",\s+")]
    private static partial Regex SplitKinds();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Markup();

    /// <summary>Where the outcome is the same, the places share a line.</summary>
    private string Describe(string kind)
    {
        var words = kind.Split(' ');
        var skill = new Skill(Enum.Parse<SkillType>(words[0]), [.. words[1..^1].Select(int.Parse)]);
        var text = new StringBuilder().AppendJoin(' ', words[..^1]).Append('\n');
        foreach (var way in words[^1])
        {
            foreach (var group in Places.Keys.GroupBy(place => Try(skill, way, place)))
            {
                text.Append($"  {way} {string.Join('+', group)}: {group.Key}\n");
            }
        }

        return text.ToString();
    }

    private string Try(Skill skill, char way, string place)
    {
        var (sys, player) = (_arena.Sys, _arena.Player);
        var (hero, monsters) = Places[place];
        var isWarded = place == "warded";
        _arena.Prepare(hero, isWarded);
        _arena.AddTrap(new Loc(5, 1));
        var enemies = Array.ConvertAll(monsters, entry => _arena.AddMonster(entry.Name, entry.Loc, isWarded));
        var monster = enemies[0];
        monster.SetStolenItem(_arena.CreateItem(ItemCategoryType.Accessory));
        if (enemies.Length > 1)
        {
            enemies[^1].ApplyStatus(StatusType.LightSleep);
        }

        var target = place == "alone" ? player : (CharacterBase)monster; // alone, the magic came back
        var partner = enemies.ElementAtOrDefault(1) ?? monster;
        var item = CreateTarget(skill.Id);
        var made = SkillFactory.Create(skill, CreateOwner(skill.Id));
        if (skill.Id is SkillType.RecoverPersistentPoison or SkillType.CrystalHealAndCurePoison)
        {
            player.ApplyStatus(StatusType.PersistentPoison);
        }

        var state = DescribeState(made);
        var messages = sys.Msg.Messages.ToHashSet();
        var random = new XorshiftRandom(1u);
        Copy(sys.Random, random);

        _arena.Play(way switch
        {
            'u' => made.Use(player, sys),
            'h' => made.Hit(player, target, sys),
            't' => made.Use(player, item, sys),
            'a' => made.Apply(monster, skill.Id is SkillType.HealEnemy or SkillType.SwordSlimeFusion ? partner : player, sys),
            _ => PlaySideEffect(made, player, sys),
        });

        var said = sys.Msg.Messages.Where(message => !messages.Contains(message)).Select(lines => Markup().Replace(string.Join(' ', lines), ""));
        var newState = DescribeState(made);
        var changes = state.Keys.Union(newState.Keys)
            .Where(key => state.GetValueOrDefault(key) != newState.GetValueOrDefault(key) && IsWorthTelling(key))
            .Select(key => $"{key} {state.GetValueOrDefault(key, "new")} > {newState.GetValueOrDefault(key, "gone")}");
        return $"{string.Join(", ", said)} | {string.Join(", ", changes)} | {CountDraws(random, sys.Random)}";

        // Who is gone has left no place, and who is new has changed nothing.
        bool IsWorthTelling(string key) => key.Split("'s ") is not [var name, var part]
            || (newState.ContainsKey(name) && (part == "place" || state.ContainsKey(name)));
    }

    private static IEnumerator PlaySideEffect(SkillBase skill, Player player, MainSystem sys)
    {
        if (skill.NeedsApplySideEffect(player, sys.Random))
        {
            yield return skill.PlaySideEffect(player, sys);
            yield return skill.ApplySideEffect(player, sys);
        }
    }

    private DungeonItem CreateTarget(SkillType kind)
    {
        var item = _arena.CreateItem(
            kind == SkillType.CrystalIncreaseUsageCountForWand ? ItemCategoryType.Wand : ItemCategoryType.Shield,
            kind == SkillType.RepairEquipment ? -2 : 2);
        item.Debug_AddBonusAbility(new Ability(AbilityType.DefenseUp, 1));
        if (kind == SkillType.RemoveCurse)
        {
            item.SetCurse();
        }

        _arena.Player.AddItem(item);
        return item;
    }

    private static SkillOwner CreateOwner(SkillType kind) => ((int)kind / 1000) switch
    {
        3 => new SkillOwner(SkillOwnerType.Trap, kind),
        4 => new SkillOwner(SkillOwnerType.Enemy, kind),
        5 => new SkillOwner(SkillOwnerType.Item, kind, itemMaster: new ItemMaster { Type = ItemCategoryType.Crystal }),
        _ => new SkillOwner(SkillOwnerType.Item, kind, itemMaster: new ItemMaster { Type = ItemCategoryType.Potion }),
    };

    private Dictionary<string, string> DescribeState(SkillBase skill)
    {
        var (sys, player) = (_arena.Sys, _arena.Player);
        var state = new Dictionary<string, string>
        {
            ["HP"] = $"{player.Hp}/{player.MaxHp}",
            ["place"] = player.Visible ? $"{_arena.ToDrawing(player.Loc)}" : "nowhere",
            ["power"] = $"{player.Power}/{player.MaxPower}",
            ["satiety"] = $"{player.Satiety}/{player.MaxSatiety}",
            ["exp"] = $"{player.Exp} at level {player.LevelValue}",
            ["gold"] = $"{player.Gold.Value}",
            ["traps"] = $"{sys.FieldTraps.Length}",
            ["map"] = $"{sys.Floor.Rooms.Count(room => sys.Floor.Map.MappingModel.IsVisitedRoom(room.Id))} rooms",
            ["asks"] = $"{(skill.IsMoveNextFloorRequested ? "for the next floor" : "")}{(skill.IsEscape ? $"to escape with {skill.EscapeType}" : "")}",
        };
        AddStatuses("", player);
        foreach (var item in player.Items)
        {
            state[$"{(player.IsEquipItem(item) ? "worn " : "")}{item.Master.Name}"] = $"{item.Value}{(item.IsCursed ? " cursed" : "")}";
        }

        foreach (var enemy in sys.GetEnemies())
        {
            var name = state.ContainsKey(enemy.Name) ? $"second {enemy.Name}" : enemy.Name;
            state[name] = $"{enemy.Hp}/{enemy.MaxHp}";
            state[$"{name}'s place"] = $"{_arena.ToDrawing(enemy.Loc)}";
            state[$"{name}'s strength"] = $"{enemy.Offense}";
            state[$"{name}'s worth"] = $"{enemy.Exp}";
            state[$"{name}'s loot"] = enemy.StolenItem?.TrueName ?? "nothing";
            AddStatuses($"{name}'s ", enemy);
        }

        foreach (var item in _arena.CollectFieldItems())
        {
            state[$"floor{_arena.ToDrawing(item.Loc)}"] = item.Item.TrueName;
        }

        return state;

        void AddStatuses(string name, CharacterBase character)
        {
            foreach (var status in Enum.GetValues<StatusType>().Where(character.IsStatus))
            {
                state[$"{name}{status}"] = $"{character.TryGetStatusRemainingTurns(status)}";
            }
        }
    }

    private static void Copy(RandomBase from, RandomBase to)
    {
        var state = new byte[from.StateLength];
        from.SaveState(state, 0);
        to.LoadState(state, 0);
    }

    private static int CountDraws(RandomBase before, RandomBase after)
    {
        var (state, end) = (new byte[before.StateLength], new byte[after.StateLength]);
        after.SaveState(end, 0);
        for (var draws = 0; draws < 1000; draws++)
        {
            before.SaveState(state, 0);
            if (state.SequenceEqual(end))
            {
                return draws;
            }

            before.NextUInt();
        }

        throw new InvalidOperationException("The generator was replaced.");
    }
}

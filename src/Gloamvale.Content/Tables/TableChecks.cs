/*
 * Collects mistakes in the loaded tables and ties each to the place its row came from. Run begins
 * with the rows the game can't do without and ends there if the shared list holds any message;
 * otherwise it goes on to ranges, levels, dungeons, floors, big monsters, abilities and scenes,
 * and then starts further checkers that write to the same list. A bad row adds a message and the
 * checks go on, so one run can report many. The three group sets are filled on construction, and
 * CheckFloors reads them.
 */
using System.Text.RegularExpressions;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tables;

/// <summary>Finds what each row by itself can't show: what the game needs, the limits of its formats, and rows that don't fit together.</summary>
internal sealed partial class TableChecks(MasterRepository masters, IReadOnlyDictionary<object, Place> places, Mistakes mistakes)
{
    /// <summary>
    /// The highest floor_row_size that passes. A drawing may have no more than 118 - 10 = 108
    /// lines.
    /// </summary>
    private const int MaxRows = 118;
    private const int MaxColumns = 120;

    /// <summary>The groups that have something to offer.</summary>
    private readonly HashSet<int> _itemGroups = [.. masters.FloorItems.Where(row => row.Probability > 0).Select(row => row.SettingId)];
    /// <summary>
    /// A group whose rows all have the probability 0 is missing here just like a group without
    /// rows, so CheckFloors treats both as empty.
    /// </summary>
    private readonly HashSet<int> _enemyGroups = [.. masters.FloorEnemys.Where(row => row.Probability > 0).Select(row => row.SettingId)];
    private readonly HashSet<int> _trapGroups = [.. masters.FloorTraps.Where(row => row.Probability > 0).Select(row => row.SettingId)];

    public void Run()
    {
        CheckEssentials();
        // This looks at the whole shared list and not only at what CheckEssentials added: a
        // mistake that was there before Run ends it here too.
        if (mistakes.Messages.Count > 0)
        {
            return;
        }

        CheckLimits();
        CheckLevels();
        CheckDungeons();
        CheckFloors();
        CheckLargeMonsters();
        CheckBonusAbilities();
        CheckScenes();
        // These checkers run whatever the checks above have found, since only the essentials can
        // end the run early.
        new DrawingChecks(masters, places, mistakes).Run();
        new NumberChecks(places, mistakes).Run();
        new ParameterChecks(masters, places, mistakes).Run();
        new RewardChecks(masters, places, mistakes).Run();
        new AssetChecks(masters, places, mistakes).Run();
        foreach (var term in masters.TermDefinitions.Where(term => !TermKey().IsMatch(term.Key)))
        {
            Add(term, "key", $"'{term.Key}' can't be a name in the code: write a group and a name, such as Common.Close");
        }

        // One of the three references is enough; a product is reported only when all of them are
        // null.
        foreach (var product in masters.Products.Where(product => product.ShopMaster is null && product.GameSettingMasterStorehouse is null && product.ExpeditionTicketMaster is null))
        {
            Add(product, "id", "nothing sells this product: name it in a medal shop row, the storehouse's extensions or a ticket offer");
        }
    }

    private void CheckEssentials()
    {
        foreach (var type in Enum.GetValues<GameSettingMasterType>())
        {
            // The enum value gives both the id and the class of its row. A row with the right id
            // but another class than GameSettingMaster plus the value's name fails just like a
            // missing one.
            Need("GameSetting", masters.GetGameSetting((int)type) is { } setting && setting.GetType().Name == $"GameSettingMaster{type}", $"a row of the kind {type} with the id {(int)type}");
        }

        Need("Language", masters.GetLanguage(LanguageCode.Ja) is not null && masters.GetLanguage(LanguageCode.En) is not null, "rows for Ja and En");
        // Only the first row counts, as in WordChecks, so words in a later row don't help.
        Need("Alias", masters.Aliass.FirstOrDefault() is { Aliases.Length: > 0 }, "a first row with words for unidentified items");
        Need("Dungeon", masters.Dungeons.Any(dungeon => dungeon.IsTutorial), "a tutorial");
        Need("Character", masters.Characters.Any(character => character.UnlockCondition is null), "a character without an unlock condition");
        Need("Enemy", masters.Enemys.Any(), "at least one row");
        Need("Item", masters.Items.Any(item => item.Type == ItemCategoryType.Gold), "a kind of gold");
        // One item of any of these categories will do. Gold isn't among them, so the row that
        // satisfies the check above can't satisfy this one.
        Need("Item", masters.Items.Any(item => item.Type is ItemCategoryType.Weapon or ItemCategoryType.Shield or ItemCategoryType.Food or ItemCategoryType.Potion
            or ItemCategoryType.Magic or ItemCategoryType.Wand or ItemCategoryType.Accessory), "something as which a mimic can hide");
        Need("PlayerExp", masters.PlayerExps.Any(), "the levels from 1 on");
    }

    private void CheckLimits()
    {
        Limit(masters.Enemys, row => row.Id, 1, byte.MaxValue);
        Limit(masters.Characters, row => row.Id, 1, 15);
        Limit(masters.Items, row => row.Id, 1, ushort.MaxValue);
        Limit(masters.Traps, row => row.Id, 1, ushort.MaxValue);
        Limit(masters.Dungeons, row => row.Id, 1, int.MaxValue);
        Limit(masters.Gifts, row => row.Id, 1, int.MaxValue);
        Limit(masters.Products, row => row.Id, 1, int.MaxValue);
        Limit(masters.Shops, row => row.Id, 1, int.MaxValue);
        // Scenes lie inside their categories and are flattened first. Their ids may be 0, unlike
        // the ids above, and end at 2^20 - 1 = 1,048,575.
        Limit(masters.Dramas.SelectMany(category => category.Dramas), row => row.Id, 0, (1 << 20) - 1);
        Limit(masters.FloorSettings, row => row.FloorRowSize, 0, MaxRows, "floor_row_size");
        Limit(masters.FloorSettings, row => row.FloorColSize, 0, MaxColumns, "floor_col_size");
        // Hand-made floors get a margin of ten rows on each side.
        Limit(masters.FixedFloors, row => row.MapData.Split('\n').Length, 1, MaxRows - 10, "drawing");
        // The longest line decides, so lines of unequal length pass as long as none has more than
        // 120 values.
        Limit(masters.FixedFloors, row => row.MapData.Split('\n').Max(line => line.Split(',').Length), 1, MaxColumns, "drawing");
    }

    private void CheckLevels()
    {
        Limit(masters.PlayerExps, row => row.Level, 1, byte.MaxValue, "level");
        // This stands for a row before the first: with its Level at 0, level 1 is expected next,
        // and with Exp at -1 the 0 of level 1 counts as more than the one before.
        var previous = new PlayerExpMaster { Exp = -1 };
        foreach (var level in masters.PlayerExps)
        {
            // The rows have to come in rising order without gaps. For the levels 1, 2, 4, 5 only
            // the row of level 4 is reported, because 5 is then compared with 4.
            if (level.Level != previous.Level + 1)
            {
                Add(level, "level", $"level {previous.Level + 1} belongs here");
            }

            // Equal values are reported too: after 10, the next level needs at least 11.
            if (level.Exp <= previous.Exp || (level.Level == 1 && level.Exp != 0))
            {
                Add(level, "exp", "level 1 starts at 0, and each level takes more than the one before");
            }

            previous = level;
        }
    }

    private void CheckDungeons()
    {
        foreach (var dungeon in masters.Dungeons)
        {
            // The floors of a dungeon are consecutive rows: FloorId 20 with a FloorCount of 3
            // needs the rows 20, 21 and 22, and each missing one gets its own message.
            for (var number = 1; number <= dungeon.FloorCount; number++)
            {
                if (masters.GetFloor(dungeon.FloorId + number - 1) is null)
                {
                    Add(dungeon, "floor_id", $"floor {number} would be row {dungeon.FloorId + number - 1} of Floor, which isn't there");
                }
            }

            // A dungeon may do without a checkpoint. If it has one, the first and the last floor
            // are both allowed.
            if (dungeon.Checkpoint is { } checkpoint && (checkpoint.FloorNumber < 1 || checkpoint.FloorNumber > dungeon.FloorCount))
            {
                Add(checkpoint, "floor_number", $"floor {checkpoint.FloorNumber} isn't one of the dungeon's {dungeon.FloorCount}");
            }

            foreach (var reward in dungeon.DungeonRewards ?? [])
            {
                // A gift for everyone makes the list by character unnecessary. Without it, a
                // missing list counts as one without a match, because null isn't true either. The
                // reward gets one message, however many characters lack a gift.
                if (reward.GiftMaster is null && masters.Characters.Any(character => reward.GiftForEachCharacters?.Any(gift => gift.CharacterMasterId == character.Id) != true))
                {
                    Add(reward, "gift_for_each_characters", "every character needs a gift");
                }
            }
        }
    }

    private void CheckLargeMonsters()
    {
        StrategyType[] strategies =
            [StrategyType.DevilOrDevilDragon, StrategyType.DivisionByPhysicalDamage, StrategyType.BossKnight, StrategyType.DivisionByPhysicalDamageCrown];
        // The two checks don't depend on each other, so one monster can get a message for its
        // strategy and another for its skill.
        foreach (var enemy in masters.Enemys.Where(enemy => enemy.IsQuad))
        {
            if (!strategies.Contains(enemy.StrategyId))
            {
                Add(enemy, "strategy_id", $"a monster of two by two cells would walk and shoot as a small one: take one of {string.Join(", ", strategies)}");
            }

            if (enemy.SkillId is SkillType.FireBreath or SkillType.BabyDragonFireBreath)
            {
                Add(enemy, "skill", "a monster of two by two cells would breathe on itself: take another skill");
            }
        }
    }

    private void CheckFloors()
    {
        // Probability isn't looked at in this loop or the next, so a row with 0 is reported too,
        // and a boss of two by two cells is reported by both.
        foreach (var row in masters.FloorEnemys.Where(row => row.EnemyMaster!.IsBoss))
        {
            Add(row, "enemy_id", "a boss would come again and again: prearrange it in FloorSetting");
        }

        foreach (var row in masters.FloorEnemys.Where(row => row.EnemyMaster!.IsQuad))
        {
            Add(row, "enemy_id", "a monster of two by two cells may find no room: prearrange it in FloorSetting");
        }

        foreach (var floor in masters.Floors)
        {
            var setting = floor.FloorSettingMaster!;
            // Only null falls back to the common setting; a 0 in the floor's own setting stays 0.
            var popupTurns = setting.EnemyPopupTurns ?? masters.DungeonSettingMaster.EnemyPopupTurns;
            NeedGroup("item", floor.FloorItemSettingId, setting.PlaceItemMaxCount, setting.MHPlaceItemMaxCount, _itemGroups);
            // Enemies are wanted if some are placed at the start or if more appear later. The sum
            // serves only as a test for more than 0: none placed and 50 turns give 50, so the
            // group is needed.
            NeedGroup("enemy", floor.FloorEnemySettingId, setting.PlaceEnemyMaxCount + popupTurns, setting.MHPlaceEnemyMaxCount, _enemyGroups);
            NeedGroup("trap", floor.FloorTrapSettingId, setting.PlaceTrapMaxCount, setting.MHPlaceTrapMaxCount, _trapGroups);

            // Without prearranged enemies the list may be null, which counts as no boss.
            if (setting.MHProbability > 0 && setting.FloorPrearrangedEnemies?.Any(enemy => enemy.EnemyMaster!.IsBoss) is true)
            {
                Add(setting, "m_h_probability", "an enemy house would bring the boss a second time");
            }

            // A floor without a group of its own uses the group with the id of its setting: null
            // with setting 12 looks for group 12. The count for an enemy house matters only if
            // such a house has a chance at all. The message names the column that chose the group.
            void NeedGroup(string thing, int? group, int count, int houseCount, HashSet<int> groups)
            {
                if ((count > 0 || (setting.MHProbability > 0 && houseCount > 0)) && !groups.Contains(group ?? setting.Id))
                {
                    Add(floor, group is null ? "setting_id" : $"floor_{thing}_setting_id", $"no {thing} is in the group {group ?? setting.Id}, but the floor wants some");
                }
            }
        }
    }

    /// <summary>A redraw looks for another ability until it finds one, in any rank that an item can reach.</summary>
    private void CheckBonusAbilities()
    {
        foreach (var lottery in masters.BonusAbilityLotterys)
        {
            // The lowest rank among items of this type is where a redraw can begin. A type without
            // items gets int.MaxValue, which keeps the loop from asking for ranks that nothing
            // reaches.
            var lowest = masters.Items.Where(item => item.Type == lottery.Type).Select(item => item.Rank).DefaultIfEmpty(int.MaxValue).Min();
            // Ranks between the tables count too: with items from rank 2 and tables for 2 and 4,
            // rank 3 is reported.
            for (var rank = lowest; rank <= lottery.LotteryTables.Max(table => table.Rank); rank++)
            {
                // Entries without a chance don't count, and the same ability counts once: 5, 5 and
                // 7 make two, which is enough. A rank without a table gives null and is reported
                // like one with too few.
                if (Array.Find(lottery.LotteryTables, table => table.Rank == rank)?.Items.Where(item => item.Probability > 0).DistinctBy(item => item.Ability.Id).Count() is null or < 2)
                {
                    Add(lottery, "lottery_tables", $"rank {rank} needs at least two abilities");
                }
            }

            // Exactly 10,000 passes, and so does less. This covers the tables below the lowest
            // item rank as well.
            foreach (var table in lottery.LotteryTables.Where(table => table.Items.Sum(item => item.Probability) > 10_000))
            {
                Add(table, "probability", "all chances together are more than 10,000");
            }
        }
    }

    private void CheckScenes()
    {
        var checks = new SceneChecks(masters.DramaSettingMaster, places, mistakes);
        foreach (var scene in masters.Dramas.SelectMany(static category => category.Dramas))
        {
            checks.Run(scene);
        }

        foreach (var help in masters.Helps)
        {
            NeedScene(help, "drama_master_id", DramaCategory.Help, help.DramaMasterId);
        }

        // OfType also drops the null of expeditions that have no such table.
        foreach (var table in masters.Expeditions.Select(expedition => expedition.JustOnceItemLotteryTable).OfType<JustOnceItemLotteryTable>())
        {
            NeedScene(table, "drama_master_id", DramaCategory.Expedition, table.DramaMasterId);
        }

        foreach (var enemy in masters.Enemys)
        {
            NeedScene(enemy, "boss_encounter_drama_id", DramaCategory.Boss, enemy.BossEncounterDramaId);
            NeedScene(enemy, "boss_death_drama_id", DramaCategory.Boss, enemy.BossDeathDramaId);
        }
    }

    /// <summary>
    /// A null id asks for no scene and passes. Otherwise the scene must be in the given category:
    /// an id found only in another one is reported, and so is any id if the category has no row.
    /// </summary>
    private void NeedScene(object row, string key, DramaCategory category, int? id)
    {
        if (id is not null && masters.GetDrama((int)category)?.Dramas.Any(drama => drama.Id == id) != true)
        {
            Add(row, key, $"there is no scene {id} in Drama's row {(int)category} ({category})");
        }
    }

    /// <summary>
    /// Both bounds are allowed values. The key is the column named in the message, and rows without
    /// a mistake leave no trace.
    /// </summary>
    private void Limit<T>(IEnumerable<T> rows, Func<T, int> getNumber, int least, int most, string key = "id")
        where T : notnull
    {
        foreach (var row in rows.Where(row => getNumber(row) < least || getNumber(row) > most))
        {
            Add(row, key, $"{getNumber(row)} isn't between {least} and {most}");
        }
    }

    /// <summary>
    /// What is missing has no row to point at, so the message goes to the start of the table's
    /// file, with an empty key.
    /// </summary>
    private void Need(string table, bool isThere, string what)
    {
        if (!isThere)
        {
            mistakes.Add(new Place($"content/tables/{table}.json", 1), "", $"the game needs {what}");
        }
    }

    /// <summary>
    /// The object itself is the key, so places needs an entry for whatever is handed in here,
    /// including nested parts such as checkpoints, rewards and lottery tables.
    /// </summary>
    private void Add(object row, string key, string message) => mistakes.Add(places[row], key, message);

    /// <summary>
    /// There must be a letter first and at least one dot with a word after it: Common.Close and
    /// A.B.C pass, while Close, 1st.Close and Common. don't.
    /// </summary>
    [GeneratedRegex(@"^[A-Za-z]\w*(\.\w+)+$")]
    private static partial Regex TermKey();
}

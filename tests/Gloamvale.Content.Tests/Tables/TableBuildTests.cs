using Gloamvale.Content.Pictures;
using Gloamvale.Content.Tables;
using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tests.Tables;

public sealed class TableBuildTests
{
    /// <summary>Each row is added to the real tables, on the second line of a file of its own.</summary>
    [Theory]
    [InlineData("Tips", """{"id": 9, "title": "A", "description": "B", "colour": 1}""", "colour: there is no such key")]
    [InlineData("Tips", """{"id": "nine", "title": "A", "description": "B"}""", "id: 'nine' is no Int32")]
    [InlineData("Shop", """{"discriminator": "Gold", "id": 900, "item": {"item_master_id": "Bread"}, "selling_price": 4294967500}""", "selling_price: 4294967500 is too large")]
    [InlineData("Drama", """{"id": 9, "dramas": [{"id": 1, "librettos": [{"sections": [{"identifier": "a", "actions": [{"discriminator": "BackgroundColor", "color": {"r": 256}}]}]}]}]}""", "dramas.librettos.sections.actions.color.r: 256 is too large")]
    [InlineData("Tips", """{"id": 9, "title": "A"}""", "description: this is missing")]
    [InlineData("Tips", """{"id": 1, "title": "A", "description": "B"}""", "id: 1 already stands at content/tables/Tips.json:2")]
    [InlineData("Tips", """{"id": 9, "title": {"ja": "A", "en": "A"}, "description": "B"}""", "title: write the text once in each of ja, en, zht")]
    [InlineData("Tips", """{"id": 9, "title": {"ja": "{0}", "en": "{0}", "zht": ""}, "description": "B"}""", "title: the languages differ in their places for values")]
    [InlineData("Tips", """{"id": 9, "title": {"ja": "{0}", "en": "{0}", "zht": "{0"}, "description": "B"}""", "title: a brace stands alone")]
    [InlineData("Tips", """{"id": 9, "title": {"ja": "A", "en": "A", "zht": ""}, "description": "B"}""", "title: the text is empty in some of the languages")]
    [InlineData("TermDefinition", """{"key": "Common.Close it", "display_term": "A"}""", "key: 'Common.Close it' can't be a name in the code")]
    [InlineData("TermDefinition", """{"key": "Common.Close", "display_term": "A"}""", "id: Common.Close already stands at")]
    [InlineData("Tips", """{"id": 9, ]}""", "")]
    [InlineData("Tips", """{"id": 9, "title": "A", "title": "B", "description": "C"}""", "'title' is written twice")]
    [InlineData("Item", """{"id": 9, "type": "Soup", "name": "A", "description": "B"}""", "type: 'Soup' is none of")]
    [InlineData("Shop", """{"id": 9, "order": 9}""", "discriminator: say which kind this is: Gold, Medal")]
    [InlineData("Enemy", """{"id": 300, "name": "A", "description": "B"}""", "id: 300 isn't between 1 and 255")]
    [InlineData("Enemy", """{"id": 250, "name": "A", "description": "B", "capture_success_rate": 9}""", "capture_success_rate: the ranch counts only monsters that leave a crystal")]
    [InlineData("Enemy", """{"id": 250, "name": "A", "description": "B", "is_quad": true}""", "strategy_id: a monster of two by two cells would walk")]
    [InlineData("Enemy", """{"id": 250, "name": "A", "description": "B", "is_quad": true, "strategy_id": "BossKnight", "skill": {"id": "FireBreath", "values": [9]}}""", "skill: a monster of two by two cells would breathe")]
    [InlineData("PlayerExp", """{"level": 99, "exp": 99999}""", "level: level 61 belongs here")]
    [InlineData("Dungeon", """{"id": 9, "floor_id": 2010, "floor_count": 2, "dungeon_name": "A", "description": "B"}""", "floor_id: floor 2 would be row 2011 of Floor")]
    [InlineData("Floor", """{"id": 9, "setting_id": 9}""", "setting_id: FloorSetting has no row 9")]
    [InlineData("Floor", """{"id": 9, "setting_id": 2001, "floor_item_setting_id": 9}""", "floor_item_setting_id: no item is in the group 9")]
    [InlineData("FloorSetting", """{"id": 9, "fixed_floor_id": 9}""", "fixed_floor_id: FixedFloor has no row 9")]
    [InlineData("FixedFloor", """{"id": 999, "drawing": ["#####", "#@#>#", "#...#", "#####"]}""", "drawing: a wall must be two cells thick to get an edge: line 1, letter 3; line 2, letter 3")]
    [InlineData("FixedFloor", """{"id": 999, "drawing": ["########", "#@.##~~#", "#.>##~~#", "########"]}""", "drawing: the pond of 2 by 2 cells is a room of its own")]
    [InlineData("FloorSetting", """{"id": 9, "entered_help_id": 9}""", "entered_help_id: Help has no row 9")]
    [InlineData("FloorSetting", """{"id": 9, "item_master_ids": [100, 9]}""", "item_master_ids: Item has no row 9")]
    [InlineData("FloorSetting", """{"id": 9, "floor_prearranged_enemies": [{"enemy_master_id": "Nobody"}]}""", "floor_prearranged_enemies.enemy_master_id: Enemy has no row called 'Nobody'")]
    [InlineData("FloorItem", """{"setting_id": 2001, "probability": 1}""", "item_id: this is missing")]
    [InlineData("FloorEnemy", """{"setting_id": 2001, "enemy_id": 9999, "probability": 1}""", "enemy_id: Enemy has no row 9999")]
    [InlineData("FloorEnemy", """{"setting_id": 2001, "enemy_id": "Gorm the Cairn", "probability": 1}""", "enemy_id: a boss would come again and again")]
    [InlineData("FloorTrap", """{"setting_id": 2001, "trap_id": 9, "probability": 1}""", "trap_id: Trap has no row 9")]
    [InlineData("Product", """{"id": 9, "name": "A"}""", "id: nothing sells this product")]
    [InlineData("Shop", """{"discriminator": "Gold", "id": 9, "item": {"item_master_id": 9}}""", "item.item_master_id: Item has no row 9")]
    [InlineData("Gift", """{"id": 9, "name": "A", "items": [{"item_master_id": 9}]}""", "items.item_master_id: Item has no row 9")]
    [InlineData("EnemyDropItem", """{"enemy_id": 1, "item_id": 9}""", "item_id: Item has no row 9")]
    [InlineData("Expedition", """{"id": 9, "name": "A", "description": "B", "rewards": [{"item_master_id": 9}]}""", "rewards.item_master_id: Item has no row 9")]
    [InlineData("Expedition", """{"id": 9, "name": "A", "description": "B", "rewards": [{"item_master_id": "Bread"}]}""", "rewards: nobody could come home")]
    [InlineData("Character", """{"id": 9, "name": "A", "description": "B", "actor": {"actor_id": 99}}""", "actor.actor_id: DramaActor has no row 99")]
    [InlineData("GameSetting", """{"discriminator": "Gifts", "id": 9, "one_time_gift_master_ids": [9]}""", "one_time_gift_master_ids: Gift has no row 9")]
    [InlineData("Dungeon", """{"id": 9, "floor_id": 1001, "dungeon_name": "A", "description": "B", "dungeon_rewards": [{"gift_for_each_characters": []}]}""", "gift_for_each_characters: every character needs a gift")]
    [InlineData("BonusAbilityLottery", """{"type": "Arrow", "lottery_tables": [{"rank": 0, "items": [{"ability": {"id": "ExpUp"}, "probability": 9}]}]}""", "lottery_tables: rank 0 needs at least two abilities")]
    [InlineData("Help", """{"id": 9, "drama_master_id": 9}""", "drama_master_id: there is no scene 9")]
    [InlineData("FloorEnemy", """{"setting_id": 2001, "enemy_id": "King Wobble", "probability": 1}""", "enemy_id: a monster of two by two cells may find no room")]
    [InlineData("FloorEnemy", """{"setting_id": 2001, "enemy_id": 1, "probability": -1}""", "probability: -1 is below 0")]
    [InlineData("FloorSetting", """{"id": 9, "place_item_min_count": 5, "place_item_max_count": 3}""", "place_item_min_count: 5 is more than place_item_max_count, which is 3")]
    [InlineData("Expedition", """{"id": 9, "name": "A", "description": "B"}""", "rewards: ")]
    [InlineData("Expedition", """{"id": 9, "name": "A", "description": "B", "image_id": 1, "rewards": [{"item_master_id": "Straw Hat", "probability": 1}]}""", "item_master_id: Headgear would become a useless item")]
    [InlineData("Expedition", """{"id": 9, "name": "A", "description": "B", "image_id": 1, "rewards": [{"item_master_id": "Gold", "probability": 1}]}""", "item_master_id: Gold would become a useless item")]
    [InlineData("Expedition", """{"id": 9, "name": "A", "description": "B", "image_id": 1, "rewards": [{"item_master_id": "Expedition Ticket", "probability": 1}]}""", "item_master_id: ExpeditionTicket would become a useless item")]
    [InlineData("Expedition", """{"id": 9, "name": "A", "description": "B", "image_id": 1, "rewards": [{"item_master_id": "Medal", "probability": 1}]}""", "item_master_id: Medal would become a useless item")]
    [InlineData("Expedition", """{"id": 9, "name": "A", "description": "B", "image_id": 1, "rewards": [{"item_master_id": "Bread", "probability": 1}], "just_once_item_lottery_table": {"rewards": [{"item_master_id": "Bread", "probability": 1}]}}""", "item_master_id: the finder would get nothing")]
    [InlineData("Expedition", """{"id": 9, "name": "A", "description": "B", "image_id": 1, "rewards": [{"item_master_id": "Bread", "probability": 1}], "unlock_condition": {"discriminator": "Dungeon", "dungeon_master_id": 1, "count": 1}}""", "unlock_message: say how")]
    [InlineData("Character", """{"id": 9, "name": "A", "description": "B", "image_id": 1, "actor": {"actor_id": "Wren"}, "unlock_condition": {"discriminator": "Dungeon", "dungeon_master_id": 1, "count": 1}}""", "unlock_message: say how")]
    [InlineData("Shop", """{"discriminator": "Gold", "id": 900, "item": {"item_master_id": "Straw Hat"}}""", "item_master_id: Headgear would become a useless item")]
    [InlineData("Shop", """{"discriminator": "Medal", "id": 900, "item": {"item_master_id": "Bread"}, "product_master_id": 7003}""", "item_master_id: the buyer would get nothing")]
    [InlineData("FloorItem", """{"setting_id": 9, "item_id": "Medal", "probability": 1}""", "item_id: Medal would become a useless item")]
    [InlineData("Item", """{"id": 9, "type": "Headgear", "name": "A", "description": "B", "image_id": 1}""", "id: nobody can wear this hat")]
    [InlineData("Dungeon", """{"id": 9, "floor_id": 1001, "floor_count": 1, "dungeon_name": "A", "description": "B", "dungeon_rewards": [{"gift_master_id": 1}, {"floor_number": 1, "gift_master_id": 2}]}""", "floor_number: a floor gives only its first reward")]
    [InlineData("Gift", """{"id": 9, "name": "A", "items": []}""", "gift_guide_info: somebody has to hand the gift over")]
    [InlineData("Dungeon", """{"id": 9, "floor_id": 1001, "floor_count": 1, "dungeon_name": "A", "description": "B", "checkpoint": {"floor_number": 2}}""", "floor_number: floor 2 isn't one of the dungeon's 1")]
    [InlineData("Item", """{"id": 9, "type": "Wand", "name": "A", "description": "B", "image_id": 99}""", "image_id: there is no Images/Item/rod_99")]
    [InlineData("FloorSetting", """{"id": 9, "bgm": "BraveStage01"}""", "bgm: there is no tune for BraveStage01")]
    [InlineData("Item", """{"id": 9, "type": "Food", "name": "A", "description": "Restores 30 HP. Grandmother swore by it.", "image_id": 1}""", "description: bag and shop show only the last sentence, 'Grandmother swore by it.'")]
    [InlineData("Drama", """{"id": 9, "dramas": [{"id": 1, "librettos": [{"sections": [{"identifier": "a", "actions": [{"discriminator": "PlayMusic", "name": "hum"}]}]}]}]}""", "name: there is no Sounds/Musics/hum")]
    [InlineData("Drama", """{"id": 9, "dramas": [{"id": 1, "librettos": [{"sections": [{"identifier": "a", "actions": [{"discriminator": "StopSoundEffect", "name": "cat_1"}, {"discriminator": "PlaySoundEffect", "name": "cat_1", "loop_count": 0}]}]}]}]}""", "loop_count: 'cat_1' would never end")]
    [InlineData("Item", """{"id": 9, "type": "Potion", "name": "A", "description": "B", "image_id": 1, "skill": {"id": "CureHp"}}""", "values: CureHp takes HitPoints")]
    [InlineData("Item", """{"id": 9, "type": "Potion", "name": "A", "description": "B", "image_id": 1, "skill": {"id": "Eyewash", "values": [0]}}""", "values: number 1 of Eyewash: it would do nothing")]
    [InlineData("Item", """{"id": 9, "type": "Potion", "name": "A", "description": "B", "image_id": 1, "skill": {"id": "MaxHpUp", "values": [5, 3]}}""", "values: number 1 of MaxHpUp: the least, 5, is more than the most, 3")]
    [InlineData("Item", """{"id": 9, "type": "Wand", "name": "A", "description": "B", "image_id": 1, "skill": {"id": "RouletteEnemyTransformation", "values": [1, 50, 250, 50]}}""", "values: number 3 of RouletteEnemyTransformation: Enemy has no row 250")]
    [InlineData("Enemy", """{"id": 250, "name": "A", "description": "B", "image_id": 1, "strategy_id": "SwordSlimeOriginal", "strategy_value2": 1, "strategy_rest_values": [1, 251]}""", "strategy_id: number 4 of SwordSlimeOriginal: Enemy has no row 251")]
    [InlineData("Drama", """{"id": 9, "dramas": [{"id": 1, "librettos": [{"sections": [{"identifier": "a", "actions": [{"discriminator": "LoadSection", "section_identifier": "b"}]}]}]}]}""", "section_identifier: this scene has no section 'b'")]
    [InlineData("Drama", """{"id": 9, "dramas": [{"id": 1, "librettos": [{"sections": [{"identifier": "a", "actions": [{"discriminator": "BranchSection", "items": [{"description": "A", "section_identifier": "b"}]}]}]}]}]}""", "section_identifier: this scene has no section 'b'")]
    [InlineData("Drama", """{"id": 9, "dramas": [{"id": 1, "librettos": [{"sections": [{"identifier": "a"}, {"identifier": "a"}]}]}]}""", "identifier: another section of this scene is called 'a' too")]
    [InlineData("Drama", """{"id": 9, "dramas": [{"id": 1, "librettos": [{"sections": [{"identifier": "a", "actions": [{"discriminator": "Exit"}], "talk_actor": {"messages": [{"message": "A"}]}}]}]}]}""", "discriminator: this needs a section of its own")]
    [InlineData("Drama", """{"id": 9, "dramas": [{"id": 1, "librettos": [{"sections": [{"identifier": "a", "actions": [{"discriminator": "ShowActor", "alignment": "Left", "actor": {"actor_id": "Wren", "portrait_id": 9}}]}]}]}]}""", "portrait_id: this actor has no portrait 9")]
    [InlineData("Drama", """{"id": 9, "dramas": [{"id": 1, "librettos": [{"sections": [{"identifier": "a", "actions": [{"discriminator": "EffectActor", "alignment": "Left", "actor": {"actor_id": "Wren", "portrait_id": 1, "facial_id": 99}}]}]}]}]}""", "facial_id: this portrait has no face 99")]
    public void AMistakeIsSaidWithItsPlace(string table, string row, string message)
    {
        var mistakes = new Mistakes();
        TableBuild.Read([.. TableBuild.ReadFiles(), ($"content/tables/{table}.new.json", $"[\n{row}\n]")], mistakes);

        Assert.Contains(mistakes.Messages, text => text.StartsWith($"content/tables/{table}.new.json:2: {message}", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("""daily_gift_master_id": "A Little Something""", """daily_gift_master_id": "Good Morning""", "this hat would lie in the storehouse")]
    [InlineData("""["Poppy's Travel Kit"]""", """["Good Morning"]""", "this hat would lie in the storehouse")]
    [InlineData("""gift_master_id": "Still Steaming""", """gift_master_id": "Good Morning""", "this hat would lie in the storehouse")]
    [InlineData("""gift_master_id": "A Small Herd""", """gift_master_id": "A Curious Mind""", "each step needs one of its own")]
    [InlineData("""{"id": 82, "name""", """{"id": 83, "name""", "this hat calls monster 82")]
    [InlineData("""{"ja": "ふじ", "en": "Wisteria", "zht": "紫藤"}""", """{"ja": "ふじ", "en": "Wisteria", "zht": "治療"}""", "Alias.json:9: aliases: an unknown item would be called '治療藥水'")]
    [InlineData("""{"id": 1, "aliases": [""", """{"id": 1, "aliases": ["A", "A"]}, {"id": 2, "aliases": [""", "Alias.json:2: aliases: 1 different words can't hide")]
    [InlineData("""{"ja": "ふじ", "en": "Wisteria",""", """{"ja": "ふじ", "en": "Straw",""", "aliases: 'Straw' stands here twice")]
    [InlineData("""{"discriminator": "Enemy", "id": 64, "enemy_master_ids": ["Night Watch"]},""", "", "count: the last step is for the full gallery")]
    [InlineData("""{"discriminator": "Enemy", "id": 63, "order": 30, "enemy_master_ids": ["Night-Light"]},""", "", "count: the last step is for the full ranch")]
    public void AChangeThatSpoilsAnotherRowIsSaid(string text, string changed, string message)
    {
        var mistakes = new Mistakes();
        TableBuild.Read(TableBuild.ReadFiles().Select(source => (source.File, source.Text.Replace(text, changed))), mistakes);

        Assert.Contains(mistakes.Messages, said => said.Contains(message, StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("Language")]
    [InlineData("Alias")]
    [InlineData("PlayerExp")]
    public void ATableWithoutWhichNoGameCanStartIsMissed(string table)
    {
        var mistakes = new Mistakes();
        TableBuild.Read(TableBuild.ReadFiles().Where(source => !source.File.EndsWith($"/{table}.json", StringComparison.Ordinal)), mistakes);

        Assert.Contains(mistakes.Messages, text => text.StartsWith($"content/tables/{table}.json:1: the game needs", StringComparison.Ordinal));
    }

    [Fact]
    public void LanguagesShareAllNumbersAndDifferInTheirTexts()
    {
        var mistakes = new Mistakes();
        var files = TableBuild.ReadFiles().Select(source => (source.File, source.Text.Replace("\"base_selling_price\": 50,", "\"base_selling_price\": 51,")));
        var potions = TableBuild.Read(files, mistakes).Values.Select(tables => new CacheMasterRepository(tables).GetItem(500)!).ToList();

        Assert.Empty(mistakes.Messages);
        Assert.Equal(["いやしの薬", "Healing Potion", "治療藥水"], potions.Select(potion => potion.Name));
        Assert.All(potions, potion => Assert.Equal((51, SkillType.CureHp), (potion.BaseSellingPrice, potion.SkillId)));
    }

    [Fact]
    public void ADrawnFloorIsTheFloorThatTheGameReads()
    {
        var floor = new FixedFloorReader(ReadWith("FixedFloor", """
            {"id": 9, "name": "A", "legend": {"s": "Mint Slime", "p": "Healing Potion", "t": "Pit", "?": "Attacking"}, "drawing": [
              "#######",
              "#.s.p.#",
              "#~t..>#",
              "#@.?..#",
              "#######"]}
            """).GetFixedFloor(9)!);

        var map = floor.ReadMapData();
        var start = map.PlayerLoc!.Value;
        Assert.Equal(start + new Loc(-1, 4), map.StairsLoc);
        Assert.Equal(MapCell.Water, map.Map[start.Row - 1, start.Col]);
        Assert.Equal(new(1, start + new Loc(-2, 1)), Assert.Single(floor.ReadEnemyDataArray()!));
        Assert.Equal(new(500, start + new Loc(-2, 3)), Assert.Single(floor.ReadItemDataArray()!));
        Assert.Equal(new(102, start + new Loc(-1, 1)), Assert.Single(floor.ReadTrapDataArray()!));
        Assert.Equal(new(3, start + new Loc(0, 2)), Assert.Single(floor.ReadTipsDataArray()!));
    }

    [Fact]
    public void EverythingInTheTablesHasAPicture()
    {
        var drawn = PictureBuild.Products().Select(product => Path.ChangeExtension(product.Asset, null)).ToHashSet();

        Assert.Equal([], RequiredAssets.GetPicturesByRow(ReadWith("Item", "")).Select(picture => picture.Name).Where(name => !drawn.Contains(name.ToLowerInvariant())));
    }

    private static MasterRepository ReadWith(string table, string row)
    {
        var mistakes = new Mistakes();
        var tables = TableBuild.Read([.. TableBuild.ReadFiles(), ($"{table}.new.json", $"[{row}]")], mistakes);
        Assert.Empty(mistakes.Messages);
        return new CacheMasterRepository(tables[LanguageCode.En]);
    }
}

using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tables;

/// <summary>Which numbers stand for a row of some table. Authors may write the row's English name in their place.</summary>
internal sealed class References
{
    private static readonly Dictionary<string, Type> Tables = new()
    {
        ["item_id"] = typeof(ItemMaster),
        ["item_master_id"] = typeof(ItemMaster),
        ["item_master_ids"] = typeof(ItemMaster),
        ["headgear_item_ids"] = typeof(ItemMaster),
        ["enemy_arrow_item_id"] = typeof(ItemMaster),
        ["bread_master_id"] = typeof(ItemMaster),
        ["rotten_food_item_master_id"] = typeof(ItemMaster),
        ["enemy_id"] = typeof(EnemyMaster),
        ["enemy_master_id"] = typeof(EnemyMaster),
        ["enemy_master_ids"] = typeof(EnemyMaster),
        ["second_form_enemy_master_id"] = typeof(EnemyMaster),
        ["guardian_enemy_master_id"] = typeof(EnemyMaster),
        ["extra_enemy_master_ids_for_devil_wand"] = typeof(EnemyMaster),
        ["trap_id"] = typeof(TrapMaster),
        ["fixed_floor_id"] = typeof(FixedFloorMaster),
        ["dungeon_master_id"] = typeof(DungeonMaster),
        ["drop_item_table_dungeon_master_id"] = typeof(DungeonMaster),
        ["enemy_drop_item_dungeon_master_id"] = typeof(DungeonMaster),
        ["character_master_id"] = typeof(CharacterMaster),
        ["approved_character_ids"] = typeof(CharacterMaster),
        ["tutorial_character_master_id"] = typeof(CharacterMaster),
        ["gift_master_id"] = typeof(GiftMaster),
        ["one_time_gift_master_ids"] = typeof(GiftMaster),
        ["daily_gift_master_id"] = typeof(GiftMaster),
        ["product_master_id"] = typeof(ProductMaster),
        ["expedition_ticket_product_master_id"] = typeof(ProductMaster),
        ["extend_storehouse_capacity_product_master_ids"] = typeof(ProductMaster),
        ["expedition_master_id"] = typeof(ExpeditionMaster),
        ["tips_master_id"] = typeof(TipsMaster),
        ["help_id"] = typeof(HelpMaster),
        ["entered_help_id"] = typeof(HelpMaster),
        ["dungeon_entered_help_id"] = typeof(HelpMaster),
        ["dungeon_cleared_help_id"] = typeof(HelpMaster),
        ["new_addition_help_id"] = typeof(HelpMaster),
        ["actor_id"] = typeof(DramaActor),
    };

    private readonly ILookup<(Type Table, string Name), int> _ids;
    private readonly HashSet<(Type Table, int Id)> _known;

    public References(IReadOnlyDictionary<Type, List<Node>> rows)
    {
        var actors = rows[typeof(GameSettingMaster)].SelectMany(row => row["actors"]?.Items ?? []);
        var targets = rows.SelectMany(table => table.Value.Select(row => (Table: table.Key, Row: row)))
            .Concat(actors.Select(actor => (Table: typeof(DramaActor), Row: actor)))
            .Select(target => (target.Table, Name: GetName(target.Row), Id: int.TryParse(target.Row["id"]?.Text, out var id) ? id : 0))
            .Where(target => target.Id > 0)
            .ToList();
        _known = [.. targets.Select(target => (target.Table, target.Id))];
        _ids = targets.ToLookup(target => (target.Table, target.Name), target => target.Id);
    }

    /// <summary>The table to which a number refers, if it does.</summary>
    public static Type? GetTable(string key) => Tables.GetValueOrDefault(key);

    public bool IsKnown(Type table, int id) => _known.Contains((table, id));

    /// <summary>All rows of that name, which should be one.</summary>
    public IEnumerable<int> Find(Type table, string name) => _ids[(table, name)];

    private static string GetName(Node row) =>
        (row["name"] ?? row["dungeon_name"] ?? row["title"]) is { } name ? (name["en"] ?? name).Text : "";
}

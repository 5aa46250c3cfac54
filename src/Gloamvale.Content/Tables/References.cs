using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tables;

/// <summary>Knows which rows can be referred to. Authors may write a row's English name in place of its number.</summary>
internal sealed class References
{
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

    public bool IsKnown(Type table, int id) => _known.Contains((table, id));

    /// <summary>All rows of that name, which should be one.</summary>
    public IEnumerable<int> Find(Type table, string name) => _ids[(table, name)];

    private static string GetName(Node row) =>
        (row["name"] ?? row["dungeon_name"] ?? row["title"]) is { } name ? (name["en"] ?? name).Text : "";
}

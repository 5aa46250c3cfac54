using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>Amounts by the name of what is counted: all that a player owns, or a change of it.</summary>
internal sealed class Possessions
{
    public const string Gold = "gold";
    public const string Medals = "medals";
    public const string Tickets = "tickets";

    private readonly SortedDictionary<string, long> _amounts = new(StringComparer.Ordinal);

    public IEnumerable<KeyValuePair<string, long>> Amounts => _amounts;

    /// <summary>Bag and storehouse count as one, so moving things between them changes nothing.</summary>
    public static Possessions Of(GameModel game)
    {
        var items = game.ItemModel;
        var all = new Possessions().Add(Gold, items.Gold.Item).Add(Medals, items.Medal.Item).Add(Tickets, game.ExpeditionModel.ExpeditionTicket);
        foreach (var item in items.BaggageItems.Items.Concat(items.StorehouseItems.Items))
        {
            all.Add(item.ItemMaster!, item.Value);
        }

        return all;
    }

    /// <summary>Changes whenever the possessions do, and is cheap enough for every frame.</summary>
    public static int GetFingerprint(GameModel game) => game.ItemModel.BaggageItems.Items.Concat(game.ItemModel.StorehouseItems.Items).Aggregate(
        HashCode.Combine(game.ItemModel.Gold.Item, game.ItemModel.Medal.Item, game.ExpeditionModel.ExpeditionTicket),
        static (hash, item) => HashCode.Combine(hash, item.ItemMasterId, item.Value));

    public Possessions Add(string name, long amount)
    {
        if ((_amounts[name] = _amounts.GetValueOrDefault(name) + amount) == 0)
        {
            _amounts.Remove(name);
        }

        return this;
    }

    /// <summary>Arrows count one by one, since sorting joins their stacks.</summary>
    public Possessions Add(ItemMaster kind, int value, int times = 1) => kind.Type switch
    {
        ItemCategoryType.Gold => Add(Gold, value * times),
        ItemCategoryType.Medal => Add(Medals, value * times),
        ItemCategoryType.ExpeditionTicket => Add(Tickets, value * times),
        ItemCategoryType.Arrow => Add($"arrow {kind.Id}", value * times),
        _ => Add($"item {kind.Id}/{value}", times),
    };

    public Possessions Minus(Possessions other) => other._amounts.Aggregate(
        _amounts.Aggregate(new Possessions(), static (sum, own) => sum.Add(own.Key, own.Value)), static (sum, less) => sum.Add(less.Key, -less.Value));

    public bool IsSameAs(Possessions other) => _amounts.SequenceEqual(other._amounts);

    public override string ToString() => string.Join(", ", _amounts.Select(static amount => $"{amount.Value:+0;-0} {amount.Key}"));
}

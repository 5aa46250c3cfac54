using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests;

/// <summary>Amounts by the name of what is counted: all that a player owns, or a change of it.</summary>
internal sealed class Possessions
{
    public const string Gold = "gold";
    public const string Medals = "medals";
    public const string Tickets = "tickets";
    public const string Shelves = "shelves";

    private readonly SortedDictionary<string, long> _amounts = new(StringComparer.Ordinal);

    public IEnumerable<KeyValuePair<string, long>> Amounts => _amounts;

    public bool IsEmpty => _amounts.Count == 0;

    public long this[string name] => _amounts.GetValueOrDefault(name);

    /// <summary>What is at home. Bag and storehouse count as one, so moving things between them changes nothing.</summary>
    public static Possessions Of(GameModel game)
    {
        var items = game.ItemModel;
        return items.GetHeadgearItemsForAllCharacters().Distinct().Aggregate(
            Of(items.BaggageItems.Items.Concat(items.StorehouseItems.Items))
                .Add(Gold, items.Gold.Item)
                .Add(Medals, items.Medal.Item)
                .Add(Tickets, game.ExpeditionModel.ExpeditionTicket)
                .Add(Shelves, items.AdditionalStorehouseCapacity),
            static (all, hat) => all.Add(hat, 0));
    }

    /// <summary>What a hero carries.</summary>
    public static Possessions Of(PlayerInterruptionData hero) => Of(hero.Items.Select(static item => item.Item)).Add(Gold, hero.Gold);

    public static Possessions Of(IEnumerable<Item> items) => items.Aggregate(new Possessions(), static (all, item) => all.Add(item));

    public static Possessions Of(IEnumerable<RewardItem> rewards) =>
        rewards.Aggregate(new Possessions(), static (all, reward) => all.Add(reward.ItemMaster!, reward.Value));

    /// <summary>Changes whenever the possessions at home do, and is cheap enough for every frame.</summary>
    public static int GetFingerprint(GameModel game)
    {
        var (items, state) = (game.ItemModel, game.Repository);
        var counts = HashCode.Combine(
            items.Gold.Item,
            items.Medal.Item,
            game.ExpeditionModel.ExpeditionTicket,
            items.AdditionalStorehouseCapacity,
            items.BaggageItems.Items.Count(),
            state.PurchasedShopMasterIds.Items.Count(),
            state.AcquiredItemIds.Items.Count());
        return items.BaggageItems.Items.Concat(items.StorehouseItems.Items)
            .Aggregate(counts, static (hash, item) => HashCode.Combine(hash, item.ItemMasterId, item.Value, item.IsCursed, item.BonusAbility?.Ability?.Id));
    }

    /// <summary>The same for what a hero carries.</summary>
    public static int GetFingerprint(Player hero) => hero.Items.Concat(hero.Crystals)
        .Aggregate(hero.Gold.Value, static (hash, item) => HashCode.Combine(hash, item.MasterId, item.Value, item.IsCursed, item.BonusAbility?.Ability?.Id));

    public Possessions Add(string name, long amount)
    {
        if ((_amounts[name] = this[name] + amount) == 0)
        {
            _amounts.Remove(name);
        }

        return this;
    }

    /// <summary>Arrows count one by one, since sorting joins their stacks.</summary>
    public Possessions Add(ItemMaster kind, int value, string marks = "") => kind.Type switch
    {
        ItemCategoryType.Gold => Add(Gold, value),
        ItemCategoryType.Medal => Add(Medals, value),
        ItemCategoryType.ExpeditionTicket => Add(Tickets, value),
        ItemCategoryType.Arrow => Add($"arrow {kind.Id}", value),
        ItemCategoryType.Headgear => Add($"hat {kind.Id}", 1),
        _ => Add($"item {kind.Id}/{value}{marks}", 1),
    };

    public Possessions Minus(Possessions other) => other._amounts.Aggregate(
        _amounts.Aggregate(new Possessions(), static (sum, own) => sum.Add(own.Key, own.Value)), static (sum, less) => sum.Add(less.Key, -less.Value));

    public bool IsSameAs(Possessions other) => _amounts.SequenceEqual(other._amounts);

    public override string ToString() => IsEmpty ? "nothing" : string.Join(", ", _amounts.Select(static amount => $"{amount.Value:+0;-0} {amount.Key}"));

    private Possessions Add(Item item) => Add(
        item.ItemMaster!, item.Value, (item.BonusAbility?.Ability is { } bonus ? $" {bonus.Id} {bonus.Value}" : "") + (item.IsCursed ? " cursed" : ""));
}

using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Startup;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>
/// Checks every change of what the player owns. Outside a run, it must be exactly what a window has just announced, and each
/// window pays for one change only.
/// </summary>
internal sealed class Bookkeeper
{
    /// <summary>How long after a window has left the front its deal may still be done.</summary>
    private const int ValidFrames = 60;

    private readonly Dictionary<object, int> _lastSeen = new(ReferenceEqualityComparer.Instance);
    private readonly HashSet<object> _used = new(ReferenceEqualityComparer.Instance);
    private Possessions? _owned;
    private CurrentExpedition? _expedition;
    private bool _hadBread;
    private int _fingerprint;
    private int _frame;

    /// <summary>How many changes were checked to the coin.</summary>
    public int Deals { get; private set; }

    /// <summary>To be called after every frame, also across starts of the program.</summary>
    public void Check(GameHost host)
    {
        var game = host.Game;
        if (host.Scene.DialogManager.CurrentDialog?.DataContext is { } front)
        {
            _lastSeen[front] = ++_frame;
        }
        else if (_lastSeen.Count > 0 && ++_frame - _lastSeen.Values.Max() > ValidFrames)
        {
            _lastSeen.Clear();
            _used.Clear();
        }

        var fingerprint = Possessions.GetFingerprint(game);
        var owned = _owned is not null && fingerprint == _fingerprint ? _owned : Possessions.Of(game);
        _fingerprint = fingerprint;
        if (_owned is not null && owned != _owned && !owned.IsSameAs(_owned) && !MayChangeAnything(host))
        {
            var change = owned.Minus(_owned);
            if (!IsErrand(game, change) && !IsAnnounced(change))
            {
                Assert.Fail($"Nothing explains this change: {change}. Windows: {string.Join(", ", RecentWindows.Select(static window => window.GetType().Name))}.");
            }

            Deals++;
        }

        (_owned, _expedition, _hadBread) = (owned, game.ExpeditionModel.CurrentExpedition.Item, game.ItemModel.IsAcquiredBread);
    }

    private IEnumerable<object> RecentWindows => _lastSeen.Where(seen => _frame - seen.Value <= ValidFrames).Select(static seen => seen.Key);

    /// <summary>A run, or the return to a backup. A replay, the opening and an expedition's scene only show something.</summary>
    private bool MayChangeAnything(GameHost host) => host.Scene.GroupNavigator.CurrentPage switch
    {
        DungeonPage page => page.DataContext is DungeonPageModel { GroupModel.Mode: DungeonGroupModel.ExecMode.Dungeon },
        StartupTitlePage => _lastSeen.Keys.OfType<CloudSaveAndRestoreDialogModel>().Any(),
        _ => false,
    };

    /// <summary>The fairy's bread, and an expedition's price and find, come without a window before them.</summary>
    private bool IsErrand(GameModel game, Possessions change) => (_expedition, game.ExpeditionModel.CurrentExpedition.Item) switch
    {
        (null, { ExpeditionMaster: { } started }) => change.IsSameAs(new Possessions().Add(Possessions.Tickets, -started.RequiredTicketCount)),
        ({ ExpeditionMaster: { } ended }, null) => change.Amounts.ToArray() is [var (name, amount)]
            && ended.Rewards.Any(find => name == $"arrow {find.ItemMasterId}" || (amount == 1 && name.StartsWith($"item {find.ItemMasterId}/", StringComparison.Ordinal))),
        _ => !_hadBread && game.ItemModel.IsAcquiredBread && change.IsSameAs(new Possessions().Add(game.Masters.DungeonSettingMaster.BreadItemMaster!, 0)),
    };

    /// <summary>The window of the free medals stays open, and gives one for each of its buttons.</summary>
    private bool IsAnnounced(Possessions change) =>
        RecentWindows.Any(window => GetDeal(window)?.IsSameAs(change) is true && (window is MedalDetailDialogModel || _used.Add(window)));

    private static Possessions? GetDeal(object window) => window switch
    {
        ShopPurchaseDialogModel { Master: ShopMasterGold goods } =>
            new Possessions().Add(Possessions.Gold, -goods.SellingPrice).Add(goods.Item.ItemMaster!, goods.Item.Value),
        PurchaseDialogModel { ProductMaster: var product } => new Possessions()
            .Add(Possessions.Gold, -(product.Price as PriceGold)?.Value ?? 0)
            .Add(Possessions.Medals, -(product.Price as PriceMedal)?.Value ?? 0)
            .Add(Possessions.Tickets, product.ExpeditionTicketMaster?.Value ?? 0),
        HomeItemSellingDialogModel sale => sale.ContentModels.Aggregate(
            new Possessions().Add(Possessions.Gold, sale.TotalPrice), static (deal, row) => deal.Add(row.Item.ItemMaster!, row.Item.Value, -1)),
        OneTimeGiftItemDialogModel gift => gift.Items.Aggregate(new Possessions(), static (deal, row) => deal.Add(row.Item.ItemMaster!, row.Item.Value)),
        MedalDetailDialogModel => new Possessions().Add(Possessions.Medals, 1),
        _ => null,
    };
}

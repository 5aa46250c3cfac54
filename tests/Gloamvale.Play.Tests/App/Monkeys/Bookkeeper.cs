/*
 * Checks after each frame that the player's possessions changed only in ways the game allows. Open
 * counts what a start has read and compares it with the estates that the last session left
 * possible. Check then follows the frame's saves, counts home and hero again where something
 * changed, has Explain find a deal for a change at home, and lets Remember note what the next
 * start may find. A change that nothing explains ends in a MonkeyException. The state lives on
 * from one start to the next, so a single instance must see all starts and frames, in order.
 */
using System.Collections.Immutable;
using GeneratedCommon;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Startup;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>
/// Follows all that the player owns, at home and on a run, over all starts of the program. At home every change must be a
/// <see cref="Deal"/> that is on offer. A run takes the bag and nothing else, and a start finds what there was just before or
/// just after the action in which the program ended.
/// </summary>
internal sealed class Bookkeeper(Tally tally)
{
    /// <summary>
    /// The windows noted lately. They are the source of the deals on offer, and a window whose deal
    /// is made is marked as used.
    /// </summary>
    private readonly RecentWindows _windows = new();

    /// <summary>What the next start may find.</summary>
    private readonly List<Estate> _estates = [];

    private GameModel _game = null!;
    /// <summary>
    /// Counts the bag in, as it is at home until a run takes it. GetEstate takes it out again while
    /// the hero carries something.
    /// </summary>
    private Possessions _home = new();
    private Possessions _bag = new();
    /// <summary>
    /// Null while there is no run, and also once the result of a run has been brought home.
    /// </summary>
    private Possessions? _carried;
    /// <summary>
    /// The names of deals that can be made only once. IsOpen refuses a deal whose name is in here.
    /// </summary>
    private ImmutableHashSet<string> _paid = [];
    /// <summary>
    /// What was at home and paid at the last backup that wasn't lost. Restoring it brings back
    /// both, so deals made since then may be made again.
    /// </summary>
    private (Possessions Home, ImmutableHashSet<string> Paid)? _backup;
    private DungeonInterruptionData? _run;
    private DungeonResultData? _result;
    /// <summary>
    /// This and the bread flag hold what was so at the end of the last check. GetErrands compares
    /// them with the present to see what began or ended in between.
    /// </summary>
    private CurrentExpedition? _expedition;
    private bool _hadBread;
    private bool _isExcused;
    /// <summary>
    /// A cheap mark of what is at home, so that the full count is made only when it differs.
    /// </summary>
    private int _homeFingerprint;
    private int? _heroFingerprint;

    private ItemModel Items => _game.ItemModel;

    /// <summary>To be called at each start of the program, once it has read its files.</summary>
    public void Open(GameModel game)
    {
        _game = game;
        _windows.Clear();
        (_run, _result) = (game.DungeonModel.DungeonInterruptionStorage.Read().With(game.Masters), game.DungeonModel.DungeonResultStorage.Read().With(game.Masters));
        CountHome();
        CountCarried(hero: null);
        var found = GetEstate();
        if (_estates.Count > 0)
        {
            // A program that was killed may have stopped before or after its last action took
            // hold. The estate that fits decides which, and its paid deals are taken over: a gift
            // that was lost with the kill can then be had again. On the first start there is
            // nothing to compare with.
            _paid = _estates.Find(found.IsSameAs)?.Paid ?? throw new MonkeyException(
                $"The start finds possessions that never were. Before the last action: {found.Describe(_estates[0])}. After it: {found.Describe(_estates[^1])}.");
        }

        _estates.Clear();
        // Taken anew, because the estate found above still holds the paid deals from before the
        // match.
        _estates.Add(GetEstate());
        (_expedition, _hadBread, _isExcused) = (game.ExpeditionModel.CurrentExpedition.Item, Items.IsAcquiredBread, false);
    }

    /// <summary>Lets the next change pass, which is the monkey's own doing.</summary>
    public void Excuse() => _isExcused = true;

    /// <summary>To be called after every frame.</summary>
    /// <param name="window">The model of the window in front.</param>
    /// <param name="run">The run that is being played.</param>
    /// <param name="saves">What the frame has saved.</param>
    /// <param name="isKilled">Whether the program was killed in it.</param>
    public void Check(object? window, MainSystem? run, Save[] saves, bool isKilled)
    {
        _windows.Note(window);
        // Kept before the saves are followed and the counts renewed, since both overwrite these
        // fields and the explanation needs the state before the frame.
        var (former, formerBag, formerResult, wasAway) = (_home, _bag, _result, _carried is not null);
        foreach (var save in saves)
        {
            Follow(save, run);
            // A result may be written and removed within one frame. Keeping the latest one seen
            // lets the homecoming be checked even then.
            formerResult = _result ?? formerResult;
        }

        // The count stands on the left because it must be made whether or not anything was saved;
        // the other way round, a save would skip it.
        var hasChanged = CountHomeIfChanged() || saves.Length > 0;
        // While a run has no state yet or is changing floors, the hero isn't counted, and the
        // carried goods come from the last save instead.
        var hero = run is { GameState: not (GameState.None or GameState.NextFloorTransition) } ? run.Player : null;
        var fingerprint = hero is null ? (int?)null : Possessions.GetFingerprint(hero);
        if (hasChanged || fingerprint != _heroFingerprint)
        {
            (hasChanged, _heroFingerprint) = (true, fingerprint);
            CountCarried(hero);
        }

        if (_home != former && !_home.IsSameAs(former))
        {
            Explain(former, formerBag, formerResult);
        }

        // The result has been removed, which means that its goods must be at home by now. Only a
        // run that the player has deleted may end without them.
        if (formerResult is not null && _result is null && !_windows.Contains<RunDeletionDialogModel>())
        {
            RequireHomecoming(formerResult);
        }

        // The game waits for the player's input, so no turn is in progress.
        var isAtRest = run?.GameState == GameState.WaitInput;
        Require(!isAtRest || _bag.IsEmpty, "The hero is away, and his bag is still at home.");
        // Coming to rest narrows several possible estates to one, even in a frame that changed
        // nothing.
        if (hasChanged || (isAtRest && _estates.Count > 1))
        {
            // Within a turn the run isn't saved, so all that the hero has carried since its start stays possible.
            Remember(isKilled, isWithinTurn: !isAtRest && wasAway && _carried is not null && _result is null);
        }

        (_expedition, _hadBread, _isExcused) = (_game.ExpeditionModel.CurrentExpedition.Item, Items.IsAcquiredBread, false);
    }

    private static void Require(bool holds, string fault)
    {
        if (!holds)
        {
            throw new MonkeyException(fault);
        }
    }

    private static void RequireNoTwins(DungeonInterruptionData run)
    {
        // Gathers the items in the bag, on the floor and in the hands of thieving monsters. Within
        // a save an item's id may turn up only once, or something has been doubled.
        var items = run.PlayerInterruptionData!.Items.Concat(run.ItemInterruptionDataArray)
            .Concat(run.EnemyInterruptionDataArray.Select(static enemy => enemy.StolenItem).OfType<ItemInterruptionData>());
        if (items.GroupBy(static item => item.Item.Id).FirstOrDefault(static same => same.Count() > 1) is { } twins)
        {
            throw new MonkeyException($"Item {twins.Key} is on the floor or in the bag more than once: {Possessions.Of(twins.Select(static item => item.Item))}.");
        }
    }

    private void Follow(Save save, MainSystem? run)
    {
        switch (save)
        {
            case { Record: DungeonInterruptionData saved }:
                RequireNoTwins(saved);
                // Without an earlier run this is its first save. The bag is the one counted before
                // this frame, so it still shows what the hero packed even if it has left home by
                // now.
                if (_run is null && Possessions.Of(saved.PlayerInterruptionData!).Minus(_bag) is { IsEmpty: false } difference)
                {
                    throw new MonkeyException($"The hero sets out with another bag than he had at home: {difference}.");
                }

                _run = saved;
                break;
            // A write of the run with data is caught by the case above, so here the run has been
            // removed. That needs a result, or a window in which the player deletes it.
            case { Name: Save.Run }:
                Require(_run is null || _result is not null || _windows.Contains<RunDeletionDialogModel>(), "A run is gone without a result.");
                _run = null;
                break;
            case { Record: DungeonResultData result }:
                // The first result is compared with the living hero, so a run must be given. If
                // the result is saved again, it must hold the same as before.
                var carried = _result is null ? CountCarriedBy(run!.Player) : Possessions.Of(_result.PlayerInterruptionData);
                Require(Possessions.Of(result.PlayerInterruptionData).IsSameAs(carried), $"The result doesn't hold what the hero carried: {carried}.");
                _result = result;

                // The run's end and the homecoming are two actions, though they may share a frame.
                _estates.Add(GetEstate() with { Carried = carried });
                break;
            case { Name: Save.Result }:
                _result = null;
                break;
            case { Name: Save.Backup, IsLost: false }:
                // Home as it was last counted, before the changes of this frame.
                _backup = (_home, _paid);
                break;
        }
    }

    private bool CountHomeIfChanged()
    {
        var hasChanged = Possessions.GetFingerprint(_game) != _homeFingerprint;
        if (hasChanged)
        {
            CountHome();
        }

        return hasChanged;
    }

    private void CountHome() => (_home, _bag, _homeFingerprint) = (Possessions.Of(_game), Possessions.Of(Items.BaggageItems.Items), Possessions.GetFingerprint(_game));

    /// <summary>
    /// A result outranks the run's save, because both can exist for a while. For a run still going
    /// on, the living hero is newer than the save and is used where there is one.
    /// </summary>
    private void CountCarried(Player? hero) => _carried = (_result, _run) switch
    {
        ({ } result, _) => _game.DungeonModel.IsBroughtHome(result.Date) ? null : Possessions.Of(result.PlayerInterruptionData),
        (_, { } run) => hero is null ? Possessions.Of(run.PlayerInterruptionData!) : CountCarriedBy(hero),
        _ => null,
    };

    /// <summary>
    /// Crystals and gold count as carried too, although what comes home is decided later by the
    /// deal for the result.
    /// </summary>
    private Possessions CountCarriedBy(Player hero) =>
        Possessions.Of(hero.Items.Concat(hero.Crystals).Select(item => item.ToItem().With(_game.Masters))).Add(Possessions.Gold, hero.Gold.Value);

    /// <summary>For an instant the bag is both at home and in the run's first save. It counts once.</summary>
    private Estate GetEstate() => new(_carried is null ? _home : _home.Minus(_bag), _carried, _paid);

    private void Remember(bool isKilled, bool isWithinTurn)
    {
        var present = GetEstate();
        if (!isKilled)
        {
            // Home and paid deals are the present ones, and only the carried goods vary. If the
            // hero held A at the turn's start and then B and C, the list grows to A, B, C, and any
            // of them may be found. At rest it shrinks to C. After a kill the former estates stay
            // as they are, with the present one behind them.
            Estate[] possible = isWithinTurn ? [.. _estates.Select(estate => present with { Carried = estate.Carried })] : [];
            _estates.Clear();
            _estates.AddRange(possible);
        }

        _estates.Add(present);
    }

    private void Explain(Possessions former, Possessions formerBag, DungeonResultData? result)
    {
        // The monkey changed something itself. The excuse lasts for one check and is withdrawn at
        // its end.
        if (_isExcused)
        {
            return;
        }

        var change = _home.Minus(former);
        // The change takes home back to the backup while the window for it was lately open, so it
        // is a restore and needs no deal.
        if (_backup is var (home, paid) && _windows.Contains<CloudSaveAndRestoreDialogModel>() && _home.IsSameAs(home))
        {
            _paid = paid;
            tally.Count(Tally.Restores);
            return;
        }

        // The trophy's helms are an action of their own, which may follow a gift within its frame.
        var helms = Possessions.Of(DungeonDefine.BraveHeadgearProductMasterIds.SelectMany(id => _game.Masters.GetProduct(id)!.ShopMaster!.GetRewardItems()));
        // Each helm must be new, with none there before and exactly one now, and the trophy must
        // be won.
        var hasHelms = _game.HomeModel.IsAcquiredTrophy.Item is true && helms.Amounts.All(helm => change[helm.Key] == 1 && former[helm.Key] == 0);
        // What remains without the helms needs a deal. If they were all that came, nothing remains
        // and no deal is sought.
        if ((hasHelms ? change.Minus(helms) : change) is { IsEmpty: false } rest)
        {
            MakeDeal(rest, former, formerBag, result);
        }

        if (hasHelms)
        {
            // The program may have ended after the gift and before the helms, so that state is
            // possible as well.
            _estates.Add(GetEstate() with { Home = _home.Minus(helms) });
        }
    }

    private void MakeDeal(Possessions change, Possessions former, Possessions formerBag, DungeonResultData? result)
    {
        // Medals above the limit are lost. With room for 2 and an offer of 5, Fits takes 3 off the
        // offer, and a gain of 2 matches it.
        var medalsLeft = _game.Masters.ShopSettingMaster.TotalMedalUpperLimit - former[Possessions.Medals];
        // Errands come first, and the first open deal that fits is taken, so a window isn't used
        // up by a change that an errand explains. If none fits, the deal is null.
        var (deal, window) = GetErrands(change, formerBag, result).Select(static deal => (deal, window: (object?)null))
            .Concat(_windows.Unused.SelectMany(window => Deal.Of(window, _game).Select(deal => (deal, (object?)window))))
            .FirstOrDefault(offer => IsOpen(offer.Item1) && Fits(offer.Item1.Change));
        if (deal is null)
        {
            throw new MonkeyException($"Nothing explains this change: {change}. Windows: {_windows}.");
        }

        // The window of the free medals stays open, and gives one for each of its buttons.
        if (window is not (null or MedalDetailDialogModel or DungeonShopDialogModel))
        {
            _windows.Use(window);
        }

        _paid = deal.Once is null ? _paid : _paid.Add(deal.Once);
        tally.Count(Tally.Deals);

        // The purse holds only so many medals.
        bool Fits(Possessions offered) =>
            offered.Minus(new Possessions().Add(Possessions.Medals, Math.Max(0, offered[Possessions.Medals] - medalsLeft))).IsSameAs(change);
    }

    private bool IsOpen(Deal deal) => deal.Once is null || !_paid.Contains(deal.Once);

    /// <summary>The deals that come without a window before them.</summary>
    private IEnumerable<Deal> GetErrands(Possessions change, Possessions formerBag, DungeonResultData? result)
    {
        if (result is not null)
        {
            yield return Deal.Of(result, _game.Masters);
        }
        else if (_carried?.IsSameAs(formerBag) is true)
        {
            // The run has taken the bag and no more: home loses exactly what the hero now carries.
            yield return new(new Possessions().Minus(formerBag));
        }

        // Offered only in the check in which the bread has just been acquired.
        if (!_hadBread && Items.IsAcquiredBread)
        {
            yield return new(new Possessions().Add(_game.Masters.DungeonSettingMaster.BreadItemMaster!, 0));
        }

        switch (_expedition, _game.ExpeditionModel.CurrentExpedition.Item)
        {
            case (null, { ExpeditionMaster: { } started }):
                yield return new(new Possessions().Add(Possessions.Tickets, -started.RequiredTicketCount));
                break;
            // A find is drawn by chance, so the change itself is accepted if it is a single entry
            // named in the rewards. Arrows may come in any number above zero, a hat or another
            // item only singly.
            case ({ ExpeditionMaster: { } ended }, null) when change.Amounts.ToArray() is [var (name, amount)]
                && ended.Rewards.Concat(ended.JustOnceItemLotteryTable?.Rewards ?? []).Select(static find => find.ItemMasterId).Any(id =>
                    (amount > 0 && name == $"arrow {id}") || (amount == 1 && (name == $"hat {id}" || name.StartsWith($"item {id}/", StringComparison.Ordinal)))):
                yield return new(change);
                break;
        }

        if (FindFloorReward(result) is { } reward)
        {
            yield return Deal.Of(reward, _game);
        }
    }

    /// <summary>The gift for leaving the floor on which the hero is, whether or not he has had it.</summary>
    private GiftMaster? FindFloorReward(DungeonResultData? result)
    {
        // A cleared run is read from its result and a run in progress from its last save. Any
        // other result leads to no floor reward.
        var (dungeonId, heroId, floor) = (result, _run) switch
        {
            ({ ResultType: DungeonResultType.GameClear }, _) => (result.DungeonId, result.PlayerCharacterMasterId, result.FloorNumber),
            (null, not null) => (_run.DungeonId, _run.PlayerCharacterMasterId, _run.FloorNumber),
            _ => default,
        };
        var dungeon = _game.Masters.GetDungeon(dungeonId);
        // A reward without a floor number belongs to the last floor: in a dungeon of 10 floors it
        // is due on floor 10.
        var reward = dungeon?.DungeonRewards?.FirstOrDefault(reward => (reward.FloorNumber ?? dungeon.FloorCount) == floor);
        // A common gift goes before those for single characters. Where only the latter exist, the
        // hero must be among them, as First throws otherwise.
        return reward?.GiftMaster ?? reward?.GiftForEachCharacters?.First(own => own.CharacterMasterId == heroId).GiftMaster;
    }

    private void RequireHomecoming(DungeonResultData result)
    {
        var loot = Deal.Of(result, _game.Masters);
        // The loot is home if there was none or if its deal has been paid, so this must run after
        // Explain.
        Require(loot.Change.IsEmpty || !IsOpen(loot), $"The run is over, and this hasn't come home: {loot.Change}.");
        // The game itself is asked whether a reward for the cleared floor is still to be given; by
        // now there may be none.
        if (result.ResultType == DungeonResultType.GameClear
            && _game.DungeonModel.GetDungeonReward(result.PlayerCharacterMasterId, result.DungeonId, result.FloorNumber) is { } gift)
        {
            throw new MonkeyException($"Dungeon {result.DungeonId} is cleared, and its reward hasn't come home: {Possessions.Of(gift.Items)}.");
        }
    }
}

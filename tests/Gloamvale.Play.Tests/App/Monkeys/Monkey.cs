using Gloamvale.Play.Tests.Progress;
using Gloamvale.Play.Tests.Village;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages.Dungeon;
using Quarn;
using TaskNavigation.Behaviours;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>
/// Plays the whole program at random, and ends and starts it now and then. It fails on a logged error, on a minute in which
/// nothing answers, and on possessions that the <see cref="Bookkeeper"/> can't explain.
/// </summary>
internal sealed class Monkey : IInputSource, IDisposable
{
    private const int Minute = 60 * Time.StepsPerSecond;
    private const int GesturesPerStart = 500;
    private const int GesturesPerRun = 60;
    private const int MostWaits = 300;
    private const int TrailLength = 30;

    private readonly DataFolder _folder = new();
    private readonly ShiftedClock _clock = new(TimeSpan.Zero);
    private readonly Bookkeeper _books = new();
    private readonly Queue<string> _trail = [];
    private readonly Random _random;
    private GameHost _host;
    private (object? Page, object? Window, string Texts) _sight;
    private int _framesUnanswered;
    private int _gesturesInRun;

    /// <param name="seed">Decides the gestures. Files load in real time, so a seed's course may still vary a little.</param>
    /// <param name="isRich">Whether the player has won everything, or only finished the tutorial.</param>
    public Monkey(int seed, bool isRich)
    {
        _random = new Random(seed);
        _host = Start();
        _host.Finish(Villager.Cellar);
        _host.SkipBeginning();
        if (isRich)
        {
            MakeRich(_host.Game);
        }
    }

    /// <summary>The names of the pages and windows that it has seen.</summary>
    public SortedSet<string> Visited { get; } = [];

    public int Frames { get; private set; }

    public int Deals => _books.Deals;

    public void Play(int gestures)
    {
        try
        {
            _host.Loop.InputSource = this;
            for (var i = 0; i < gestures; i++)
            {
                Act();
                RequireAnswer();
            }
        }
        catch (Exception exception)
        {
            _host.ExpectsErrors = true;
            throw new InvalidOperationException($"{exception.Message}\n{_host.Player}\nThe last gestures:\n{string.Join('\n', _trail)}", exception);
        }
    }

    public void Dispose()
    {
        _host.Dispose();
        _folder.Dispose();
    }

    /// <summary>Every frame begins here, also those within a gesture.</summary>
    void IInputSource.Read(InputSnapshot snapshot)
    {
        Frames++;
        _framesUnanswered++;
        _books.Check(_host);
        ((IInputSource)_host.Player).Read(snapshot);
    }

    /// <summary>With things left to buy, and a storehouse that is almost full.</summary>
    private static void MakeRich(GameModel game) => game.SaveOnce(() =>
    {
        new Completionist(game).PlayUntilNothingIsNew();
        var items = game.ItemModel;
        items.ResetItems([.. items.StorehouseItems.Items.Take(items.StorehouseCapacity - 12)], [.. items.BaggageItems.Items.TakeLast(10)], []);
        items.AddMedal(-items.Medal.Item / 2);
        game.Change(SyncDifference.Reset(nameof(SyncRepository.PurchasedShopMasterIds), game.Repository.PurchasedShopMasterIds.Items.Where(static id => id.Value % 2 == 0)));
    });

    private GameHost Start()
    {
        var host = new GameHost(_folder.Path, time: new TimeService([]) { Clock = _clock }, showsScenes: _random.Next(2) == 0, seed: _random.Next());
        host.AwaitPage<PageViewBase>();
        return host;
    }

    private void Act()
    {
        _gesturesInRun = _host.Scene.GroupNavigator.CurrentPage is DungeonPage ? _gesturesInRun + 1 : 0;
        if (_random.Next(GesturesPerStart) == 0)
        {
            Make("restart", Restart);
        }
        else if (_gesturesInRun > GesturesPerRun && _host.Run is { GameState: GameState.WaitInput } && !_host.Scene.DialogManager.IsShowing)
        {
            Make("end the run", _random.Next(3) == 0 ? WaitForDefeat : GiveUp);
        }
        else
        {
            var (name, gesture) = new Paws(_host, _random).Choose();
            Make(name, gesture);
            if (_random.Next(5) == 0)
            {
                _host.Loop.Step(_random.Next(14));
                Make($"again {name}", gesture);
            }
        }

        // Half of the gestures come while windows and pages still fade.
        _host.Loop.Step(_random.Next(2) == 0 ? _random.Next(8) : _random.Next(10, 30));
        _host.RequireNoErrors();
    }

    private void Make(string name, Action gesture)
    {
        var place = (_host.Scene.DialogManager.CurrentDialog ?? (object?)_host.Scene.GroupNavigator.CurrentPage)?.GetType().Name ?? "nowhere";
        Visited.Add(place);
        _trail.Enqueue($"{Frames} {place}: {name}");
        if (_trail.Count > TrailLength)
        {
            _trail.Dequeue();
        }

        gesture();
    }

    private void Restart()
    {
        _host.Dispose();
        _clock.Shift += TimeSpan.FromHours(_random.Next(16));
        _host = Start();
        _host.Loop.InputSource = this;
    }

    /// <summary>Runs have bots of their own. By chance alone the monkey would spend most of its time in them.</summary>
    private void GiveUp()
    {
        _host.Player.Press(Key.M, 8);
        foreach (var label in (string[])[TermDefinition.DungeonMenuDialog.GiveUp, TermDefinition.Common.Ok, TermDefinition.Common.Ok])
        {
            _host.Loop.Step(20);
            if (_host.Player.Texts.Contains(label))
            {
                _host.Player.Click(label);
            }
        }
    }

    /// <summary>Only a run that wasn't given up has a result, a place in the rankings and a replay.</summary>
    private void WaitForDefeat()
    {
        for (var i = 0; i < MostWaits && _host.Run is not null && !_host.Scene.DialogManager.IsShowing; i++)
        {
            _host.Player.Press(Key.V, 8);
            _framesUnanswered = 0;
        }
    }

    /// <summary>Digits don't count as an answer, since clocks run by themselves.</summary>
    private void RequireAnswer()
    {
        var (navigator, windows) = (_host.Scene.GroupNavigator, _host.Scene.DialogManager);
        var sight = ((object?)navigator.CurrentPage, (object?)windows.CurrentDialog, string.Concat(string.Concat(_host.Player.Texts).Where(static sign => !char.IsDigit(sign))));
        if (sight != _sight)
        {
            (_sight, _framesUnanswered) = (sight, 0);
        }

        Assert.True(_framesUnanswered < Minute, "Nothing has answered for a minute.");
    }
}

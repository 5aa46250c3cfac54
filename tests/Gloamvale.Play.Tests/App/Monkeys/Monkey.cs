using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages.Dungeon;
using PvCommon.UI.Controls;
using Quarn;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>
/// Plays the whole program, partly at random and partly by its <see cref="Wits"/>, and kills it now and then. It fails on a
/// logged error, and on whatever the <see cref="Watchdog"/>, the <see cref="Bookkeeper"/> or the <see cref="ReplayJudge"/> objects to.
/// </summary>
internal sealed class Monkey : IInputSource, IDisposable
{
    private const int Minute = 60 * Time.StepsPerSecond;
    private const int GesturesPerSample = 50;
    private const int TrailLength = 40;

    private static readonly TimeSpan FrameLength = TimeSpan.FromSeconds(1) / Time.StepsPerSecond;

    private readonly SteppedClock _clock = new();
    private readonly Queue<string> _trail = [];
    private readonly int _seed;
    private readonly Random _random;
    private readonly Tally _tally;
    private readonly Bookkeeper _books;
    private readonly ReplayJudge _replays;
    private readonly Watchdog _watchdog = new();
    private Wits _wits = null!;
    private object? _page;
    private long _frames;
    private long _lastFrame;
    private bool _isWatching;

    /// <param name="seed">Decides the monkey's whole life.</param>
    /// <param name="upbringing">With what that begins.</param>
    /// <param name="tally">Counts what it goes through.</param>
    public Monkey(int seed, Upbringing upbringing, Tally tally)
    {
        (_seed, _random, _tally) = (seed, new Random(seed), tally);
        (_books, _replays) = (new Bookkeeper(tally), new ReplayJudge(tally));
        Start(upbringing);
    }

    public MortalFolder Folder { get; } = new();

    /// <summary>Otherwise the program ends only when a test says so.</summary>
    public bool KillsAtRandom { get; init; } = true;

    /// <summary>The program as it was started last.</summary>
    public GameHost Host { get; private set; } = null!;

    /// <summary>The run or replay on the screen.</summary>
    private MainSystem? Run => (Host.Scene.GroupNavigator.CurrentPage as DungeonPage)?.Object.GetComponentInChildren<MainSystem>();

    /// <summary>Plays for some minutes of game time, or until something has happened.</summary>
    public void Play(double minutes, Func<bool>? isDone = null) => Report(() =>
    {
        for (var end = _frames + minutes * Minute; _frames < end && isDone?.Invoke() is not true;)
        {
            if (Folder.IsKilled || (KillsAtRandom && _frames > _lastFrame && !_watchdog.IsWary))
            {
                End(isKill: _random.Next(3) > 0);
                Start();
            }

            Act();
            Host.RequireNoErrors();
            _watchdog.Look(Host, _frames);
        }
    });

    /// <summary>Kills the program and starts it again, so that the last saves and replays are checked too.</summary>
    public void Finish() => Report(() =>
    {
        End(isKill: true);
        Start();
    });

    /// <summary>Has the replay of the waiting run compared with it, when the program ends next.</summary>
    public void SampleReplay() => _replays.Sample(Run!);

    public void Dispose()
    {
        CosmeticRandom.Shared = Random.Shared;
        Host.Dispose();
        Folder.Dispose();
    }

    /// <summary>Every frame begins here, also those within a gesture.</summary>
    void IInputSource.Read(InputSnapshot snapshot)
    {
        Watch();
        _frames++;
        _clock.Now += FrameLength;
        _tally.Count(Tally.Frames);
        ((IInputSource)Host.Player).Read(snapshot);
    }

    private void Report(Action play)
    {
        try
        {
            play();
        }
        catch (Exception exception)
        {
            Host.ExpectsErrors = true;
            throw new MonkeyException($"Seed {_seed}, frame {_frames}: {exception.Message}\n{Host.Player}\nThe last gestures:\n{string.Join('\n', _trail)}", exception);
        }
    }

    private void Start(Upbringing upbringing = Upbringing.Newcomer)
    {
        var time = new TimeService([]) { Clock = _clock };
        CosmeticRandom.Shared = new Random(_random.Next());
        Task.Run(time.GetNtpTimeAsync).Wait();
        Host = new GameHost(Folder.Path, time: time, showsScenes: _random.Next(2) == 0, seed: _random.Next(), wrapStorage: Folder.Watch);
        Host.StepUntil(() => Host.Scene.GroupNavigator.CurrentPage is not null);
        Host.Scene.SetDataBagValue(new CloudStorage(new PunctualCloud(new DefaultCloudStorage(Host.Scene.RootStorage))));
        var outfitter = new Outfitter(Host.Game, _random);
        outfitter.Raise(upbringing);
        _books.Open(Host.Game);
        _wits = new Wits(Host, _random, dungeon =>
        {
            outfitter.Prepare(dungeon);
            _books.Excuse();
        });
        (Host.Loop.InputSource, _isWatching) = (this, true);
        ChooseEnd();
    }

    /// <summary>The program ends after some time, or before one of its changes of a file. Most of those only save a turn, so they count less.</summary>
    private void ChooseEnd()
    {
        _lastFrame = _frames + _random.Next(_random.Pick([Minute / 4, 4 * Minute, 12 * Minute]));
        var (turns, others) = (_random.Next(800), _random.Next(_random.Pick([10, 60])));
        Folder.KillBefore(change => KillsAtRandom && (change is { Name: Save.Run or Save.RunReplay, NeedsRoom: true } ? turns-- : others--) == 0);
    }

    private void End(bool isKill)
    {
        Watch();
        Folder.KillBefore(static _ => false);
        if (isKill)
        {
            Folder.Kill();
        }

        Note(Folder.FatalChange is { } change ? $"killed before the change of {change.Name}" : Folder.IsKilled ? "killed" : "closed");
        _tally.Count(Folder.FatalChange is not null ? Tally.KillsWhileSaving : Folder.IsKilled ? Tally.KillsBetweenFrames : Tally.Closings);
        Host.Dispose();
        Folder.Revive();
        _replays.PlayBack();
        _clock.Now += TimeSpan.FromHours(_random.Next(16));
    }

    /// <summary>
    /// Looks at what the last frame has done. It waits for the disk, so that a seed's kills always strike the same change; whatever
    /// is queued behind that one is lost all the same.
    /// </summary>
    private void Watch()
    {
        if (!_isWatching)
        {
            return;
        }

        Host.Game.GameStorage.CatchUp();
        var isKilled = Folder.IsKilled;
        var (saves, run) = (Folder.TakeSaves(Host.Game), Run);
        _isWatching = !isKilled;
        _books.Check(Host.Scene.DialogManager.CurrentDialog?.DataContext, run is { IsReplaying: false } ? run : null, saves, isKilled);
        _replays.Check(Host.Game, run, saves);
    }

    private void Act()
    {
        // The bots act between two frames, so the last one can't wait for the next.
        Watch();
        if (Host.Scene.GroupNavigator.CurrentPage is var page && page != _page)
        {
            // A page's first seconds are short, and much is under way in them.
            (_page, _lastFrame) = (page, _random.Next(12) == 0 ? _frames + _random.Next(120) : _lastFrame);
        }

        if (_random.Next(GesturesPerSample) == 0 && _wits.WaitingRun is not null)
        {
            SampleReplay();
        }

        if (_wits.IsWild())
        {
            ActAtRandom();
        }
        else if (_wits.Choose() is { } gesture)
        {
            Make(gesture);
        }

        // Half of the gestures come while windows and pages still fade.
        for (var frames = _random.Next(2) == 0 ? _random.Next(1, 8) : _random.Next(10, 30); frames > 0; frames--)
        {
            Host.Loop.Step();
            frames = Run?.GameState == GameState.WaitInput ? 0 : frames;
        }
    }

    private void ActAtRandom()
    {
        var gesture = new Paws(Host, _random).Choose();
        _tally.Count(Tally.RandomGestures);
        Make(gesture);
        if (_random.Next(5) == 0)
        {
            Host.Loop.Step(_random.Next(14));
            Make(gesture with { Name = $"again {gesture.Name}" });
        }
    }

    private void Make(Gesture gesture)
    {
        Note(gesture.Name);
        gesture.Make();
    }

    private void Note(string deed)
    {
        var place = (Host.Scene.DialogManager.CurrentDialog ?? (object?)Host.Scene.GroupNavigator.CurrentPage)?.GetType().Name;
        if (place is not null)
        {
            _tally.Visited.Add(place);
        }

        _trail.Enqueue($"{_frames} {place}: {deed}");
        if (_trail.Count > TrailLength)
        {
            _trail.Dequeue();
        }
    }
}

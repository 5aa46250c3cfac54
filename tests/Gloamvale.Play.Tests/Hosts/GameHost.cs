using System.Collections.Concurrent;
using System.Diagnostics;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages;
using PvCommon;
using PvCommon.Storage;
using Quarn;
using TaskNavigation.Behaviours;

namespace Gloamvale.Play.Tests;

/// <summary>
/// The whole program without a window, from its start to its end. A second host on the same folder is the next start. An error
/// in the log fails the test, unless the test takes it.
/// </summary>
internal sealed class GameHost : IDisposable
{
    /// <summary>In real time, since tables and files are read on other threads.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private readonly ConcurrentQueue<LogEntry> _errors = [];
    private readonly Locale _formerLocale = Platform.Locale;
    private bool _isClosed;

    /// <param name="folder">Where the game keeps its files.</param>
    /// <param name="device">What the player holds.</param>
    /// <param name="time">Without it, no time server answers.</param>
    /// <param name="locale">What the system speaks.</param>
    /// <param name="showsScenes">Otherwise every story scene is over at once.</param>
    /// <param name="seed">Of every new run.</param>
    /// <param name="isDeveloping">Whether the development tools are there.</param>
    /// <param name="wrapStorage">Stands between the game and its folder.</param>
    public GameHost(
        string folder,
        Device device = Device.Mouse,
        TimeService? time = null,
        string locale = "en_US",
        bool showsScenes = false,
        int seed = 1,
        bool isDeveloping = false,
        Func<IStorage, IStorage>? wrapStorage = null)
    {
        Log.Received += Collect;
        Platform.Locale = Locale.Parse(locale);
        Loop = Boot.Start();
        RealContent.Load();
        Hands = new Hands(Loop, device);
        Scene = MainScene.Build(new LaunchOptions(folder) { Seed = seed, IsDeveloping = isDeveloping, TimeService = time ?? new TimeService([]), WrapStorage = wrapStorage });
        if (!showsScenes)
        {
            AssetBundleAssetLoader.Add(SkippedScene.Template);
        }
    }

    public FrameLoop Loop { get; }

    public MainScene Scene { get; }

    public GameModel Game => Scene.Game;

    public Hands Hands { get; }

    public HeadlessPlayer Player => Hands.Player;

    /// <summary>Whether errors in the log wait for <see cref="TakeErrors"/>, instead of failing the test.</summary>
    public bool ExpectsErrors { get; set; }

    /// <summary>Waits until a page is uncovered and takes input.</summary>
    public TPage AwaitPage<TPage>()
        where TPage : PageViewBase
    {
        StepUntil(() => Scene.GroupNavigator.CurrentPage is TPage { IsNavigationCanceled: false } && !Scene.LoadingIndicator.IsLoading);
        return (TPage)Scene.GroupNavigator.CurrentPage!;
    }

    /// <summary>Goes straight to a group of pages, once the tables and the player's state are loaded.</summary>
    public TPage GoTo<TPage>(string groupKey, object? groupModel = null)
        where TPage : PageViewBase
    {
        AwaitPage<PageViewBase>();
        var navigation = Scene.GroupNavigator.NavigateAsync(groupKey, groupModel);
        StepUntil(() => navigation.IsCompleted);
        return AwaitPage<TPage>();
    }

    /// <summary>Waits until a text can be read in a window that takes answers, however long the disk needs.</summary>
    public void Await(string text)
    {
        text = text.ReplaceLineEndings("\n");
        StepUntil(() => Player.Texts.Contains(text.ReplaceLineEndings("\n")));
        Hands.Await(text);
    }

    public void StepUntil(Func<bool> isDone)
    {
        var start = Stopwatch.GetTimestamp();
        while (!isDone())
        {
            if (Stopwatch.GetElapsedTime(start) > Patience)
            {
                Assert.Fail($"Waited in vain. {Player}");
            }

            Loop.Step();
            RequireNoErrors();
        }
    }

    /// <summary>The errors that were logged since the last call.</summary>
    public LogEntry[] TakeErrors()
    {
        var errors = _errors.ToArray();
        _errors.Clear();
        return errors;
    }

    /// <summary>Closes the window.</summary>
    public void Dispose()
    {
        if (_isClosed)
        {
            return;
        }

        _isClosed = true;
        Loop.World.Close();
        Log.Received -= Collect;
        Platform.Locale = _formerLocale;
        if (Scene.GroupNavigator.CurrentGroupKey is not null)
        {
            Game.GameStorage.Finish();
        }

        RequireNoErrors();
    }

    public void RequireNoErrors()
    {
        if (!ExpectsErrors && !_errors.IsEmpty)
        {
            Assert.Fail(string.Join(Environment.NewLine, TakeErrors().DistinctBy(static error => error.ToString())));
        }
    }

    private void Collect(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error)
        {
            _errors.Enqueue(entry);
        }
    }
}

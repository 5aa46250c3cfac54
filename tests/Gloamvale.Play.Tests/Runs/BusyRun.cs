using InGame;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>Some turns of a run in which the player tries everything, without resting or dying.</summary>
internal sealed class BusyRun : IDisposable
{
    private readonly List<string> _failures = [];

    public BusyRun() => Log.Received += Listen;

    /// <summary>What went wrong.</summary>
    public IReadOnlyList<string> Failures => _failures;

    /// <summary>Plays up to a number of turns, unless something fails, and tells how it came out.</summary>
    /// <param name="dungeonId">Where.</param>
    /// <param name="seed">Decides about the run and about what the player does.</param>
    /// <param name="turns">How many turns.</param>
    /// <param name="floor">Where the run begins.</param>
    /// <param name="isHasty">Whether the player dashes, in fast mode.</param>
    public string? Play(int dungeonId, int seed, int turns, int floor = 1, bool isHasty = true)
    {
        Config.FastMode = isHasty;
        try
        {
            using var host = new RunHost(new EmptyStorage());
            host.Start(dungeonId, seed, floor);
            host.StepUntil(() => host.System.GameState == GameState.WaitInput);
            if (isHasty)
            {
                var player = new HeadlessPlayer(host.Loop);
                host.Loop.Step();
                player.Click(((RectTransform)host.Loop.World.Find("Turn")!.Transform).WorldBounds.Center);
            }

            var bot = new BusyBot(host.System, seed);
            host.StepUntil(() =>
            {
                bot.Act();
                return host.Run.IsCompleted || bot.Turns >= turns || _failures.Count > 0;
            });
            if (host.System.KeyPad.IsDashMode != isHasty)
            {
                throw new InvalidOperationException("The player doesn't dash.");
            }

            var messages = host.System.Msg.Messages.Select(lines => string.Concat(lines));
            return $"{Outcome.Of(host.System)}\n{string.Join('\n', messages)}";
        }
        catch (Exception exception)
        {
            _failures.Add(exception.ToString());
            return null;
        }
    }

    public void Dispose() => Log.Received -= Listen;

    private void Listen(LogEntry entry)
    {
        // Tests have no pictures.
        if (entry.Level == LogLevel.Error && !entry.Text.StartsWith("The picture", StringComparison.Ordinal))
        {
            _failures.Add(entry.ToString());
        }
    }
}

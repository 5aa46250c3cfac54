using GeneratedCommon.ApplicationModel;
using Quarn;

namespace Gloamvale.Content.Tests.Runs;

/// <summary>A run in which the player tries everything, without resting or dying.</summary>
internal static class BusyRun
{
    /// <summary>Plays some turns, or to the run's end, and tells what went wrong.</summary>
    public static IReadOnlyList<string> Play(int dungeonId, int seed, int turns)
    {
        var folder = Directory.CreateTempSubdirectory("run").FullName;
        var failures = new List<string>();
        using var subscription = Application.Current.UnhandledException.Subscribe(exception => failures.Add(exception.ToString()));
        Log.Received += Listen;
        try
        {
            using var host = new RunHost(folder);
            host.Start(dungeonId, seed);
            var bot = new BusyBot(host.System, (uint)seed);
            host.StepUntil(() =>
            {
                bot.Act();
                return host.Run.IsCompleted || bot.Turns >= turns || failures.Count > 0;
            }, turns * 2000);
        }
        catch (Exception exception)
        {
            failures.Add(exception.ToString());
        }
        finally
        {
            Log.Received -= Listen;
            Directory.Delete(folder, true);
        }

        return failures;

        void Listen(LogEntry entry)
        {
            // Tests have no pictures.
            if (entry.Level == LogLevel.Error && !entry.Text.StartsWith("The picture", StringComparison.Ordinal))
            {
                failures.Add(entry.ToString());
            }
        }
    }
}

using System.Diagnostics;
using Gloamvale.Play.Tests;
using Gloamvale.Play.Tests.Runs;
using PvCommon.Storage;

namespace Benchmarks.Dungeon;

/// <summary>Plays many runs to their end, watches them again, breaks them off and lets the program die on the way.</summary>
internal static class WholeRuns
{
    public static int Play((int First, int Last) seeds)
    {
        var watch = Stopwatch.StartNew();
        var faulty = 0;
        foreach (var dungeonId in CollectDungeonIds())
        {
            for (var seed = seeds.First; seed <= seeds.Last; seed++)
            {
                if (FindFault(dungeonId, seed) is { } fault)
                {
                    faulty++;
                    Console.WriteLine($"Dungeon {dungeonId}, seed {seed}: {fault}");
                }
            }
        }

        Console.WriteLine($"{seeds.Last - seeds.First + 1} runs of each dungeon in {watch.Elapsed.TotalSeconds:0} s, {faulty} with trouble.");
        return faulty;
    }

    private static int[] CollectDungeonIds()
    {
        using var host = new RunHost(new EmptyStorage());

        // The bot never solves a puzzle.
        return [.. host.Game.Masters.Dungeons.Where(static dungeon => !dungeon.IsPuzzle).Select(static dungeon => dungeon.Id)];
    }

    private static string? FindFault(int dungeonId, int seed)
    {
        try
        {
            using var run = new WholeRun(dungeonId, seed);
            var outcome = run.Play();
            if (run.Watch() is var watched && watched != run.ReplayEnd)
            {
                return $"{run.ReplayEnd}\n is watched as\n{watched}";
            }

            if (run.PlayWithBreaks() is var taken && taken != outcome)
            {
                return $"{outcome}\n with breaks becomes\n{taken}";
            }

            if (run.Watch() is var rewatched && rewatched != run.ReplayEnd)
            {
                return $"{run.ReplayEnd}\n with breaks is watched as\n{rewatched}";
            }

            using var mortal = new MortalRun(dungeonId, seed);
            var death = new Random(seed).Next(mortal.CountChanges());
            return mortal.FindLoss(death) is { } loss ? $"After {death} changes: {loss}" : null;
        }
        catch (Exception exception)
        {
            return exception.ToString();
        }
    }
}

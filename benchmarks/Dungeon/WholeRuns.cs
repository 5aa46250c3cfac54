using System.Diagnostics;
using Gloamvale.Content.Tests.Runs;

namespace Benchmarks.Dungeon;

/// <summary>Plays many runs to their end, watches them again, breaks them off and lets the program die on the way.</summary>
internal static class WholeRuns
{
    private static readonly int[] DungeonIds = [1, 2];

    public static int Play((int First, int Last) seeds)
    {
        var watch = Stopwatch.StartNew();
        var faulty = 0;
        foreach (var dungeonId in DungeonIds)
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

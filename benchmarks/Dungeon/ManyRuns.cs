using System.Diagnostics;
using Gloamvale.Play.Tests.Runs;

namespace Benchmarks.Dungeon;

/// <summary>Plays 200 turns of many runs, fast and slowly, and says which seeds made trouble.</summary>
internal static class ManyRuns
{
    private const int Turns = 200;
    private const int DungeonId = 2;
    private const int Floors = 10;

    public static int Play(int count)
    {
        var watch = Stopwatch.StartNew();
        var faulty = 0;
        for (var seed = 1; seed <= count; seed++)
        {
            using var run = new BusyRun();
            var floor = seed % Floors + 1;
            var outcome = run.Play(DungeonId, seed, Turns, floor);
            var isSame = outcome == run.Play(DungeonId, seed, Turns, floor, isHasty: false);
            if (run.Failures.Count > 0 || !isSame)
            {
                faulty++;
                Console.WriteLine($"Seed {seed}: {run.Failures.FirstOrDefault("it comes out differently in fast mode.")}");
            }
        }

        Console.WriteLine($"{count} runs in {watch.Elapsed.TotalSeconds:0} s, {faulty} with trouble.");
        return faulty;
    }
}

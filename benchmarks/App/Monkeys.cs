using System.Diagnostics;
using Gloamvale.Play.Tests.App.Monkeys;
using Quarn;

namespace Benchmarks.App;

/// <summary>Lets a monkey play the whole program for each seed, a rich one for the even seeds, and says what went wrong.</summary>
internal static class Monkeys
{
    private const int Gestures = 3000;

    public static int Play(int firstSeed, int lastSeed)
    {
        var watch = Stopwatch.StartNew();
        var visited = new SortedSet<string>();
        var (faulty, frames, deals) = (0, 0L, 0);
        for (var seed = firstSeed; seed <= lastSeed; seed++)
        {
            using var monkey = new Monkey(seed, isRich: seed % 2 == 0);
            try
            {
                monkey.Play(Gestures);
                Console.WriteLine($"Seed {seed}: no trouble.");
            }
            catch (InvalidOperationException exception)
            {
                faulty++;
                Console.WriteLine($"Seed {seed}: {exception.Message}\n{exception.InnerException?.StackTrace}");
            }

            visited.UnionWith(monkey.Visited);
            (frames, deals) = (frames + monkey.Frames, deals + monkey.Deals);
        }

        Console.WriteLine($"{visited.Count} pages and windows: {string.Join(' ', visited)}");
        Console.WriteLine($"{frames / Time.StepsPerSecond / 60} minutes of play with {deals} deals in {watch.Elapsed.TotalSeconds:0} s, {faulty} seeds with trouble.");
        return faulty;
    }
}

using System.Diagnostics;
using Gloamvale.Play.Tests.App.Monkeys;

namespace Benchmarks.App;

/// <summary>Lets a monkey play the whole program for an hour of game time with each seed, and says what it went through and what went wrong.</summary>
internal static class Monkeys
{
    private const int Minutes = 60;

    public static int Play(int firstSeed, int lastSeed)
    {
        var (watch, tally, faulty) = (Stopwatch.StartNew(), new Tally(), 0);
        var upbringings = Enum.GetValues<Upbringing>();
        for (var seed = firstSeed; seed <= lastSeed; seed++)
        {
            var (upbringing, gestures) = (upbringings[seed % upbringings.Length], tally[Tally.RandomGestures]);
            using var monkey = new Monkey(seed, upbringing, tally);
            try
            {
                monkey.Play(Minutes);
                monkey.Finish();
                Console.WriteLine($"Seed {seed}, {upbringing}: no trouble in {tally[Tally.RandomGestures] - gestures} random gestures.");
            }
            catch (MonkeyException exception)
            {
                faulty++;
                Console.WriteLine($"{exception.Message}\n{(exception.InnerException is MonkeyException ? "" : exception.InnerException)}");
            }
        }

        Console.WriteLine($"{tally}\n{faulty} seeds with trouble, after {watch.Elapsed.TotalSeconds:0} s.");
        return faulty;
    }
}

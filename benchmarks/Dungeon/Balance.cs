using System.Diagnostics;
using Quarn;

namespace Benchmarks.Dungeon;

/// <summary>Says how a careful player fares from a new game on: how often each dungeon is won, after how many tries, and what ends its runs.</summary>
internal static class Balance
{
    private const int MostTries = 15;
    private const int Gloamwell = 2;
    private const int Soup = 3;

    /// <summary>The cellar, the Gloamwell, the soup, the Well Beneath the Well and the Levee.</summary>
    private static readonly int[] Story = [1, Gloamwell, Soup, 5, 6];

    /// <summary>Plays the story once for each seed, and each dungeon until it is won.</summary>
    public static int PlayStory(int heroId, int first, int last) => Measure(heroId, first, last, Story, MostTries);

    /// <summary>Plays one dungeon once for each seed, with what the cellar gave.</summary>
    public static int PlayDungeon(int dungeonId, int heroId, int first, int last) => Measure(heroId, first, last, [.. new[] { Story[0], dungeonId }.Distinct()], 1);

    private static int Measure(int heroId, int first, int last, int[] dungeons, int mostTries)
    {
        var watch = Stopwatch.StartNew();
        var failures = 0;
        Log.Received += entry =>
        {
            // Only the game has pictures.
            if (entry.Level == LogLevel.Error && !entry.Text.StartsWith("The picture", StringComparison.Ordinal))
            {
                Console.WriteLine(entry);
                failures++;
            }
        };

        var errands = 0;
        var runs = new List<(int Dungeon, RunEnd End)>();
        for (var seed = first; seed <= last; seed++)
        {
            using var career = new Career(heroId);
            foreach (var dungeon in dungeons)
            {
                if (!TryToWin(career, dungeon, seed))
                {
                    break;
                }
            }
        }

        Console.WriteLine("dungeon  runs  won  tries for a win  turns  what ended the others");
        foreach (var ends in runs.GroupBy(run => run.Dungeon, run => run.End))
        {
            Print(ends);
        }

        var games = last - first + 1;
        Console.WriteLine($"Hero {heroId}: {(double)(runs.Count + errands) / games:0.0} runs a game, {(double)errands / games:0.0} of them for gold, {watch.Elapsed.TotalSeconds:0} s");
        return failures;

        bool TryToWin(Career career, int dungeon, int seed)
        {
            for (var attempt = 0; attempt < mostTries; attempt++)
            {
                var end = career.Play(dungeon, seed * 1000 + dungeon * MostTries + attempt);
                Console.WriteLine($"Seed {seed}, dungeon {dungeon}: {end}");
                runs.Add((dungeon, end));
                if (end.IsWon)
                {
                    return true;
                }

                // A fall leaves no gold for potions, so the bot earns some where it has won before.
                if (mostTries > 1 && dungeon > Soup)
                {
                    career.Play(Gloamwell, -(seed * 1000 + dungeon * MostTries + attempt));
                    errands++;
                }
            }

            return false;
        }
    }

    private static void Print(IGrouping<int, RunEnd> ends)
    {
        var (count, wins) = (ends.Count(), ends.Count(end => end.IsWon));
        var causes = ends.Where(end => !end.IsWon).GroupBy(end => end.Cause).OrderByDescending(cause => cause.Count()).Take(3)
            .Select(cause => $"{cause.Key} ({cause.Count()}, near floor {cause.Average(end => end.Floor):0})");
        Console.WriteLine($"{ends.Key,7} {count,5} {100 * wins / count,3}% {(wins > 0 ? (double?)count / wins : null),16:0.0} {ends.Average(end => end.Turns),6:0}  {string.Join(", ", causes)}");
    }
}

using System.Diagnostics;
using System.Globalization;
using Gloamvale.Play.Tests.Runs;
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;
using Quarn;

namespace Benchmarks.Dungeon;

/// <summary>Says how far a careful player comes in a dungeon, and what ends its runs.</summary>
internal static class Balance
{
    // Nobody plays longer than this by choice.
    private const int MostTurns = 12_000;

    public static int Play(int dungeonId, int first, int last)
    {
        var watch = Stopwatch.StartNew();
        Log.Received += Say;
        var ends = new List<End>();
        for (var seed = first; seed <= last; seed++)
        {
            try
            {
                var end = PlayRun(dungeonId, seed);
                Console.WriteLine($"{seed}: {end}");
                ends.Add(end);
            }
            catch (Exception exception)
            {
                Console.WriteLine($"Seed {seed}: {exception}");
            }
        }

        Print(dungeonId, ends);
        Console.WriteLine($"{watch.Elapsed.TotalSeconds:0} s");
        return last - first + 1 - ends.Count;
    }

    /// <summary>An act that fails doesn't end the run, but it should be heard of.</summary>
    private static void Say(LogEntry entry)
    {
        // Only the game has pictures.
        if (entry.Level == LogLevel.Error && !entry.Text.StartsWith("The picture", StringComparison.Ordinal))
        {
            Console.WriteLine(entry);
        }
    }

    private static End PlayRun(int dungeonId, int seed)
    {
        var files = new LocalFolderStorage(Directory.CreateTempSubdirectory("balance").FullName);
        try
        {
            Config.FastMode = true;
            using var host = new RunHost(files);
            var sys = host.System;
            host.Start(dungeonId, seed, playerLevel: host.Game.Masters.GetDungeon(dungeonId)!.InitialLevel ?? 1);
            host.StepUntil(() => sys.GameState == GameState.WaitInput);
            if (sys.Masters.GetDungeon(dungeonId)!.CanBringItem)
            {
                Pack(sys);
            }

            var bot = new CarefulBot(sys, seed);
            var turns = 0;
            var death = "";
            var falls = 0;
            var isDown = false;
            host.StepUntil(() =>
            {
                if (host.Run.IsCompleted)
                {
                    return true;
                }

                if (sys.GameState == GameState.WaitInput)
                {
                    turns++;
                }

                if (sys.GameState is not (GameState.None or GameState.NextFloorTransition) && sys.Player.Hp <= 0 != isDown)
                {
                    isDown = !isDown;
                    falls += isDown ? 1 : 0;
                    death = isDown ? Describe(sys) : death;
                }

                bot.Act();
                return turns >= MostTurns || (isDown && !sys.IsTutorialDungeon && !sys.Player.Items.Any(item => item.HasSkill(SkillType.Revive)));
            });
            var isCleared = host.Run.IsCompleted && !isDown;
            return new End(sys.FloorNumber, isCleared ? "" : turns >= MostTurns ? "no end" : death, turns, sys.Player.Satiety, sys.Player.LevelValue, bot.UsedItems, falls);
        }
        finally
        {
            files.Delete();
        }
    }

    /// <summary>Nobody who has done the tutorial goes down without what it gave him.</summary>
    private static void Pack(MainSystem sys)
    {
        foreach (var item in sys.Masters.Gifts.Take(3).SelectMany(gift => gift.Items).Where(item => item.ItemMaster is { Type: not (ItemCategoryType.Gold or ItemCategoryType.Medal or ItemCategoryType.ExpeditionTicket) }))
        {
            sys.Player.AddItem(DungeonItemFactory.CreateWithValue(item.ItemMaster!, item.Value, null, sys.DungeonItemIdentificationFlags));
        }
    }

    private static string Describe(MainSystem sys)
    {
        var cause = sys.Player.DeathReason;
        return cause.Type switch
        {
            CauseType.Enemy => sys.Masters.GetEnemy(cause.SourceMasterId)?.Name,
            CauseType.Trap => sys.Masters.GetTrap(cause.SourceMasterId)?.Name,
            _ => null,
        } ?? cause.Type.ToString();
    }

    private static void Print(int dungeonId, List<End> ends)
    {
        Console.WriteLine($"Dungeon {dungeonId}: {ends.Count(end => end.Death.Length == 0)} of {ends.Count} runs cleared, {ends.Sum(end => end.Falls)} falls.");
        Console.WriteLine("floor  ended   turns  food left  level  items used");
        foreach (var floor in ends.GroupBy(end => end.Floor).OrderBy(floor => floor.Key))
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{floor.Key,5} {floor.Count(),6} {floor.Average(end => end.Turns),7:0} {floor.Average(end => end.Satiety),10:0} {floor.Average(end => end.Level),6:0.0} {floor.Average(end => end.UsedItems),11:0.0}"));
        }

        var deaths = ends.Where(end => end.Death.Length > 0).ToList();
        foreach (var death in deaths.GroupBy(end => end.Death).OrderByDescending(death => death.Count()))
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{100.0 * death.Count() / deaths.Count,5:0}%  {death.Key}"));
        }
    }

    private sealed record End(int Floor, string Death, int Turns, int Satiety, int Level, int UsedItems, int Falls);
}

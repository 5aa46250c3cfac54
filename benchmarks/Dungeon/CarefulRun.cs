using Gloamvale.Play.Tests;
using Gloamvale.Play.Tests.Runs;
using InGame;
using Pelvane.Gloamvale;

namespace Benchmarks.Dungeon;

/// <summary>Lets the careful bot play a run that has been started.</summary>
internal static class CarefulRun
{
    // Nobody plays longer than this by choice.
    private const int MostTurns = 30_000;

    public static RunEnd Play(RunHost host, int seed)
    {
        var sys = host.System;
        var bot = new CarefulBot(sys, seed);
        var turns = 0;
        do
        {
            bot.Act();
            host.StepUntil(() => host.Run.IsCompleted || sys.GameState == GameState.WaitInput);
        }
        while (!host.Run.IsCompleted && ++turns < MostTurns);

        var cause = !host.Run.IsCompleted ? "no end" : host.Results.ResultData!.ResultType == DungeonResultType.GameClear ? "" : DescribeFall(sys);
        return new RunEnd(sys.FloorNumber, cause, turns, sys.Player.LevelValue);
    }

    private static string DescribeFall(MainSystem sys)
    {
        var cause = sys.Player.DeathReason;
        return cause.Type switch
        {
            CauseType.Enemy => $"monster {cause.SourceMasterId}",
            CauseType.Trap => $"trap {cause.SourceMasterId}",
            _ => cause.Type.ToString(),
        };
    }
}

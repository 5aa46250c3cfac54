using GeneratedCommon;
using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>A change that the program has made to one of its files.</summary>
/// <param name="Name">The file.</param>
/// <param name="Record">What a run's state or result holds now; null when the file is gone, and for all other files.</param>
/// <param name="IsLost">Whether it came after the kill, so that the next start won't find it.</param>
internal sealed record Save(string Name, object? Record, bool IsLost)
{
    public const string Run = "interruptiondata.dat";
    public const string RunReplay = "replay-interruptiondata.dat";
    public const string Result = "resulting_data.dat";
    public const string Backup = "gloamvale_savedata";

    public static Save Read(GameModel game, string name, byte[]? content, bool isLost) => new(
        name,
        (name, content) switch
        {
            (Run, not null) => game.GameStorage.Format.Deserialize<DungeonInterruptionData>(content).With(game.Masters),
            (Result, not null) => game.GameStorage.Format.Deserialize<DungeonResultData>(content).With(game.Masters),
            _ => null,
        },
        isLost);
}

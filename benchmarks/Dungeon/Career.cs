using Gloamvale.Play.Tests;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;
using PvCommon.Storage;

namespace Benchmarks.Dungeon;

/// <summary>One saved game of the careful bot: it keeps what it brings home, and spends its gold before each run.</summary>
internal sealed class Career(int heroId) : IDisposable
{
    private readonly LocalFolderStorage _files = new(Directory.CreateTempSubdirectory("balance").FullName);

    /// <summary>Plays one run. The bot takes no boost, hat or checkpoint and never continues; after a fall it has weapon and shield sent home.</summary>
    public RunEnd Play(int dungeonId, int seed)
    {
        Config.FastMode = true;
        using var host = new RunHost(_files);
        var game = host.Game;
        var dungeon = game.Masters.GetDungeon(dungeonId)!;
        var hero = dungeon.IsTutorial ? game.DungeonModel.TutorialCharacterMasterId : heroId;
        dungeon.MaxContinueCountInternal = 0;
        new Shopper(game).Prepare(hero, dungeon);

        host.Start(dungeonId, seed, playerLevel: dungeon.InitialLevel ?? 1, characterId: hero);
        var end = CarefulRun.Play(host, seed);
        if (host.Run.IsCompleted)
        {
            host.Run.GetAwaiter().GetResult();
            var type = end.IsWon ? DungeonResultType.GameClear : dungeon.IsBossRush ? DungeonResultType.GameOver : DungeonResultType.EscapeWithOnlyWeaponAndShield;
            new DungeonGroupModel(game).GetDungeon().SaveAdventureResult(MainSystem.GetDungeonResult(game.Masters, type, host.Results, dungeon), null);
            host.Results.Delete();
        }

        return end;
    }

    public void Dispose() => _files.Delete();
}

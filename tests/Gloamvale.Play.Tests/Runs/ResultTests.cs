using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

public sealed class ResultTests : IDisposable
{
    private const int DungeonId = 2;
    private const int WeaponId = 100;
    private const int MeatId = 1300;
    private const int HomeScrollId = 601;

    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    private LocalFolderStorage Files => new(_folder);

    /// <summary>A program that dies at any moment of a run's result has brought everything home once, at the latest after the next start.</summary>
    [Theory]
    [InlineData(DungeonResultType.GameClear, DungeonResultType.GameClear)]
    [InlineData(DungeonResultType.GameOver, DungeonResultType.EscapeWithOnlyWeaponAndShield)]
    public void AResultComesHomeOnce(DungeonResultType resultType, DungeonResultType remembered)
    {
        PlayRun(resultType);
        var files = Directory.GetFiles(_folder, "*", SearchOption.AllDirectories).ToDictionary(static file => file, File.ReadAllBytes);
        var home = ShowResult(Files);
        Assert.Equal($"{remembered}, 1 run, {WeaponId} {MeatId}, 1 worn, result waits: False", home);
        for (var changes = 0; ; changes++)
        {
            Directory.Delete(_folder, recursive: true);
            foreach (var (file, content) in files)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                File.WriteAllBytes(file, content);
            }

            var life = new MortalStorage.Life(changes);
            ShowResult(new MortalStorage(Files, life), () => life.IsOver);
            Assert.Equal((changes, home), (changes, ShowResult(Files)));
            if (!life.IsOver)
            {
                return;
            }
        }
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>Plays one turn, which ends the run.</summary>
    private void PlayRun(DungeonResultType resultType)
    {
        using var host = new RunHost(Files);
        int[] brought = [WeaponId, MeatId, HomeScrollId];
        host.Game.ItemModel.ResetItems([], brought.Select(static (id, i) => new Item(i + 1, id, 0, null, false)), [1]);
        host.Start(DungeonId, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        host.System.ExecutePlayerUseItem(host.System.Player.Items.Single(static item => item.MasterId == HomeScrollId), null);
        host.StepUntil(() => host.Run.IsCompleted);
        host.Results.OverwriteResultType(resultType);
    }

    /// <summary>Lets the page show the result that waits, if there is one, and tells what is at home then.</summary>
    private static string ShowResult(IStorage files, Func<bool>? isOver = null)
    {
        using var host = new RunHost(files);
        if (host.Results.Exists())
        {
            host.OpenPage();
            host.StepUntil(() => host.Run.IsCompleted || isOver?.Invoke() is true);
        }

        var game = host.Game;
        var ranking = game.DungeonModel.RankingStorage.GetRanking(DungeonId).Select(static result => result.ResultType);
        return $"{string.Join(" ", ranking)}, {game.DungeonModel.GetTotalPlayCount(DungeonId)} run, {string.Join(" ", game.ItemModel.BaggageItems.Items.Select(static item => item.ItemMasterId))}, "
            + $"{game.ItemModel.EquippedItemIds.Items.Count()} worn, result waits: {host.Results.Exists()}";
    }
}

using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Content.Tests.Runs;

public sealed class ResultTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    private LocalFolderStorage Files => new(_folder);

    /// <summary>A program that dies at any moment of a run's result has brought everything home once, at the latest after the next start.</summary>
    [Theory]
    [InlineData(1, 1, "1 run")]
    [InlineData(2, 2, "EscapeWithOnlyWeaponAndShield, 1 run")]
    public void AResultComesHomeOnce(int dungeonId, int seed, string expected)
    {
        PlayRun(dungeonId, seed);
        var files = Directory.GetFiles(_folder, "*", SearchOption.AllDirectories).ToDictionary(static file => file, File.ReadAllBytes);
        var home = ShowResult(Files, dungeonId);
        Assert.Contains(expected, home, StringComparison.Ordinal);
        for (var changes = 0; ; changes++)
        {
            Directory.Delete(_folder, recursive: true);
            foreach (var (file, content) in files)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                File.WriteAllBytes(file, content);
            }

            var life = new MortalStorage.Life(changes);
            ShowResult(new MortalStorage(Files, life), dungeonId, () => life.IsOver);
            Assert.Equal((changes, home), (changes, ShowResult(Files, dungeonId)));
            if (!life.IsOver)
            {
                return;
            }
        }
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private void PlayRun(int dungeonId, int seed)
    {
        using var host = new RunHost(Files);
        var masters = host.Game.Masters;
        Item[] items = [.. ((ItemCategoryType[])[ItemCategoryType.Weapon, ItemCategoryType.Feed, ItemCategoryType.Potion])
            .Select((type, i) => new Item(i + 1, masters.Items.First(item => item.Type == type).Id, 0, null, false))];
        host.Game.ItemModel.ResetItems([], items, [1]);
        host.Start(dungeonId, seed);
        host.Play(seed);
    }

    /// <summary>Lets the page show the result that waits, if there is one, and tells what is at home then.</summary>
    private static string ShowResult(IStorage files, int dungeonId, Func<bool>? isOver = null)
    {
        using var host = new RunHost(files);
        if (host.Results.Exists())
        {
            host.OpenPage();
            host.StepUntil(() => host.Run.IsCompleted || isOver?.Invoke() is true);
        }

        var game = host.Game;
        var ranking = game.DungeonModel.RankingStorage.GetRanking(dungeonId).Select(static result => result.ResultType);
        return $"{string.Join(" ", ranking)}, {game.DungeonModel.GetTotalPlayCount(dungeonId)} run, {game.ItemModel.Gold.Item} G, "
            + $"{string.Join(" ", game.ItemModel.BaggageItems.Items.Select(static item => item.ItemMasterId))}, "
            + $"{game.ItemModel.EquippedItemIds.Items.Count()} worn, result waits: {host.Results.Exists()}";
    }
}

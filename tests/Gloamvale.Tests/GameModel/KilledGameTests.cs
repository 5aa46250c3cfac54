using System.Diagnostics;

namespace Gloamvale.Tests.Game;

public sealed class KilledGameTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("killed").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void AKilledGameGoesOnWithTheLastActionOrTheOneBefore() =>
        Parallel.For(0, 100, new ParallelOptions { MaxDegreeOfParallelism = 4 }, number =>
        {
            var folder = Path.Combine(_folder, $"{number}");
            using var game = Start(folder, actions: int.MaxValue);

            // The state before the first action is that of a new game.
            game.StandardOutput.ReadLine();
            game.StandardOutput.ReadLine();
            Thread.Sleep(Random.Shared.Next(100));
            game.Kill();
            var last = game.StandardOutput.ReadToEnd().Split('\n').Where(line => line != "").Select(int.Parse).DefaultIfEmpty(2).Last();

            // The game may have been killed between an action and its message.
            AssertGold(folder, last - 1, last + 1);
        });

    [Fact]
    public void TheEndOfTheProgramWaitsForTheLastSave()
    {
        using var game = Start(_folder, actions: 3);
        game.StandardOutput.ReadToEnd();
        game.WaitForExit();

        AssertGold(_folder, 3, 3);
    }

    private static Process Start(string folder, int actions) =>
        Process.Start(new ProcessStartInfo("dotnet", [typeof(Program).Assembly.Location, folder, $"{actions}"]) { RedirectStandardOutput = true })!;

    private static void AssertGold(string folder, int least, int most)
    {
        var state = Program.CreateGame(folder).SyncResultStorage.Load();

        Assert.NotNull(state);
        Assert.InRange(state.Gold, least, most);
        Assert.Equal(Program.CountItems(state.Gold), state.StorehouseItems!.Length);
        Assert.All(state.StorehouseItems, item => Assert.Equal(state.Gold, item.Value));
    }
}

using System.Diagnostics;
using PvCommon.Storage;

namespace PvCommon.Tests.Storage;

public sealed class KilledWriterTests
{
    [Fact]
    public async Task AKilledProgramLeavesTheOldSettingOrTheNewOne()
    {
        var settings = Enumerable.Range(0, 26).Select(Program.Setting).ToHashSet();
        await Parallel.ForAsync(0, 100, new ParallelOptions { MaxDegreeOfParallelism = 4 }, async (_, ct) =>
        {
            var folder = Directory.CreateTempSubdirectory("killed").FullName;
            var start = new ProcessStartInfo("dotnet", [typeof(Program).Assembly.Location, folder]) { RedirectStandardOutput = true };
            using (var writer = Process.Start(start)!)
            {
                await writer.StandardOutput.ReadLineAsync(ct);
                await Task.Delay(Random.Shared.Next(20), ct);
                writer.Kill();
                await writer.WaitForExitAsync(ct);
            }

            var storage = new LocalFolderStorage(folder);
            Assert.Contains(new LocalFolderKeyValueStorage(storage).Read("config")!, settings);
            Assert.Single(storage.GetFiles());
            storage.DeleteAll();
            Assert.Empty(Directory.GetFiles(folder));
            Directory.Delete(folder);
        });
    }
}

namespace Gloamvale.Content.Tests.Runs;

public sealed class RunTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    [Fact]
    public void ARunLeadsDownAndComesToAnEnd()
    {
        using var host = new RunHost(_folder);
        host.Start(dungeonId: 2, seed: 7);
        host.Play(new Bot(host.System, 7));

        Assert.True(host.System.FloorNumber > 1);
        Assert.NotNull(host.Results.ResultData);
        Assert.False(host.Interruptions.Exists());
    }

    public void Dispose() => Directory.Delete(_folder, true);
}

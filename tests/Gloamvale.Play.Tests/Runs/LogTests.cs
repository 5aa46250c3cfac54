using Quarn;

namespace Gloamvale.Play.Tests.Runs;

public sealed class LogTests : IDisposable
{
    private readonly Arena _arena = new();

    public void Dispose() => _arena.Dispose();

    [Fact]
    public void AMessageStaysForLessThanTwoSeconds()
    {
        var player = new HeadlessPlayer(_arena.Loop);

        _arena.Sys.Message("Hello");

        _arena.Loop.Step(100);
        Assert.Contains("Hello\n", player.Texts);
        _arena.Loop.Step(15);
        Assert.DoesNotContain("Hello\n", player.Texts);
    }
}

using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;
using Quarn;
using Image = Pelvane.Drama.ViewModels.Image;

namespace PvCommon.Tests.Drama;

public sealed class AnimationsTests : IDisposable
{
    private readonly FrameLoop _loop = Boot.Start();

    public AnimationsTests() => _loop.Step();

    public void Dispose() => _loop.World.Close();

    [Fact]
    public void AMoveBeginsWhereTheElementIsAndEndsExactlyAtItsGoal()
    {
        var image = new Image { Position = new Point(10, 20) };
        var places = new List<(double X, double Y)>();
        var move = new DefaultAnimationProvider().MoveTo(image, 110, 20, 500, CancellationToken.None);
        image.PropertyChanged += (_, _) =>
        {
            places.Add((image.Position.X, image.Position.Y));
            image.Position.PropertyChanged += (_, _) => places.Add((image.Position.X, image.Position.Y));
        };
        _loop.StepUntilDone(move);

        Assert.Equal((110, 20), places[^1]);
        Assert.True(places.Count > 20);
        Assert.All(places, place => Assert.True(place is { X: >= 10 and <= 110, Y: 20 }));
    }

    /// <summary>The second one begins while the first has moved the point, and is cut short.</summary>
    [Fact]
    public void ShakesLeaveTheirTargetWhereItWas()
    {
        var point = new Point(5, 7);
        using var cancellation = new CancellationTokenSource();
        var whole = point.ShakeAsync(20, 600, 16, CancellationToken.None);
        _loop.Step(10);
        Assert.NotEqual(5, point.X);
        var cut = point.ShakeAsync(20, 600, 16, cancellation.Token);
        _loop.Step(10);
        cancellation.Cancel();
        _loop.StepUntilDone(Task.WhenAll(whole, cut));

        Assert.Equal(5, point.X, 1e-6);
        Assert.Equal(7, point.Y, 1e-6);
    }
}

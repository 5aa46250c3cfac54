using System.Collections;
using System.Numerics;
using PvCommon.Support.Quarn;
using Quarn;

namespace PvCommon.Tests.Frame;

public sealed class SupportTests
{
    private readonly FrameLoop _loop = Boot.Start();

    [Theory]
    [InlineData(12, -1, 10, 0)]
    [InlineData(-3, 7, 0, 5)]
    [InlineData(4, 3, 4, 3)]
    public void APointIsKeptInsideItsRectangle(float x, float y, float clippedX, float clippedY) =>
        Assert.Equal(new Vector2(clippedX, clippedY), new Rect(0, 0, 10, 5).Clip(new Vector2(x, y)));

    [Theory]
    [InlineData(0, 90)]
    [InlineData(90, 0)]
    [InlineData(180, -90)]
    public void AnglesTurnTheEnginesWay(float degree, float expected) =>
        Assert.Equal(new Vector3(0, 0, expected), Angle.FromDegree(degree).ToQuarnEularZ());

    [Fact]
    public void ACopyTakesItsParentsLayerWithAllBelowIt()
    {
        var template = new Template("Pair", () =>
        {
            var root = new QuarnObject("root") { Layer = 2 };
            _ = new QuarnObject("leaf", parent: root);
            return root;
        });
        var parent = new QuarnObject("parent") { Layer = 5 };

        Assert.Equal(2, template.Create((QuarnObject?)null).Layer);
        var copy = template.Create(parent);
        Assert.Equal([5, 5], [copy.Layer, copy.Transform.Children[0].Object.Layer]);

        _ = template.Create(parent);
        parent.Transform.DestroyChildren();
        Assert.Empty(parent.Transform.Children);
        Assert.False(copy.Exists());
    }

    [Fact]
    public void AChildThatComesLaterIsFound()
    {
        _loop.Step();
        var parent = new QuarnObject("parent");
        var search = parent.Transform.FindChildAsync("late", default);
        _loop.Step(3);
        Assert.False(search.IsCompleted);
        var child = new QuarnObject("late", parent: parent);
        Assert.Same(child.Transform, _loop.StepUntilDone(search));
    }

    [Theory]
    [InlineData("time", 6)]
    [InlineData("token", 3)]
    [InlineData("object", 3)]
    public void AGuardedWaitEndsWithTimeTokenOrObject(string reason, int frames)
    {
        Time.TimeScale = 0;
        using var cancellation = new CancellationTokenSource();
        var view = new QuarnObject("view");
        var routine = _loop.World.Routines.Start(Wait());
        _loop.Step(2);
        if (reason == "token")
        {
            cancellation.Cancel();
        }
        else if (reason == "object")
        {
            view.Destroy();
        }

        _loop.Step(frames - 3);
        Assert.False(routine.IsFinished);
        _loop.Step();
        Assert.True(routine.IsFinished);

        IEnumerator Wait()
        {
            yield return new WaitSecondsRealtime(0.1f, view, cancellation.Token);
        }
    }

    [Fact]
    public void AClipPlaysToItsEndAndBack()
    {
        _loop.Step();
        var shown = -1f;
        var animation = new QuarnObject("door").AddComponent<ClipAnimation>();
        animation.Add("open", 0.1f, time => shown = time);

        var opening = animation.PlayAsync();
        _loop.Step(3);
        Assert.Equal(0.05f, shown, 0.001f);
        _loop.StepUntilDone(opening);
        Assert.Equal(0.1f, shown);

        using var cancellation = new CancellationTokenSource();
        var closing = animation.PlayAsync("open", isForward: false, cancellation.Token);
        _loop.Step();
        Assert.InRange(shown, 0.01f, 0.09f);
        cancellation.Cancel();
        _loop.Step();
        Assert.True(closing.IsCompletedSuccessfully);
        Assert.Equal(0, shown);
    }
}

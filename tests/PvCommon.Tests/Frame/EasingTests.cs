using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using PvCommon.Timeline;

namespace PvCommon.Tests.Frame;

public sealed class EasingTests
{
    [Theory]
    [InlineData(EasingFunctionType.BackEase, 0.5f, -0.375f)]
    [InlineData(EasingFunctionType.BounceEase, 0.25f, 0.47265625f)]
    [InlineData(EasingFunctionType.BounceEase, 0.5f, 0.765625f)]
    [InlineData(EasingFunctionType.BounceEase, 0.363636f, 1f)]
    [InlineData(EasingFunctionType.CircleEase, 0.6f, 0.2f)]
    [InlineData(EasingFunctionType.ElasticEase, 0.075f, 0.59460354f)]
    [InlineData(EasingFunctionType.ExponentialEase, 0.5f, 0.26894143f)]
    [InlineData(EasingFunctionType.PowerEase, 0.5f, 0.25f)]
    [InlineData(EasingFunctionType.QuadraticEase, 0.5f, 0.25f)]
    [InlineData(EasingFunctionType.CubicEase, 0.5f, 0.125f)]
    [InlineData(EasingFunctionType.QuarticEase, 0.5f, 0.0625f)]
    [InlineData(EasingFunctionType.QuinticEase, 0.5f, 0.03125f)]
    [InlineData(EasingFunctionType.SineEase, 0.5f, 0.29289323f)]
    public void EachCurveRunsFrom0To1ThroughItsOwnPoint(EasingFunctionType kind, float t, float expected)
    {
        var curve = EasingFunction.New(kind);
        Assert.Equal(kind, curve.Discriminator);
        Assert.Equal(0, curve.Ease(0), 1e-6f);
        Assert.Equal(kind == EasingFunctionType.ElasticEase ? 0 : 1, curve.Ease(1), 1e-5f);
        Assert.Equal(expected, curve.Ease(t), 1e-5f);

        curve.Mode = EasingMode.EaseOut;
        Assert.Equal(1 - expected, curve.Ease(1 - t), 1e-5f);

        curve.Mode = EasingMode.EaseInOut;
        Assert.Equal(expected / 2, curve.Ease(t / 2), 1e-5f);
        Assert.Equal(1 - expected / 2, curve.Ease(1 - t / 2), 1e-5f);
    }

    [Theory]
    [InlineData(4, 0.24f, 0f)]
    [InlineData(4, 0.25f, 1 / 3f)]
    [InlineData(4, 0.74f, 2 / 3f)]
    [InlineData(4, 0.75f, 1f)]
    [InlineData(4, 1f, 1f)]
    [InlineData(1, 0f, 1f)]
    public void StepsJumpFromLevelToLevel(int count, float t, float expected) =>
        Assert.Equal(expected, new Steps(count).Ease(t), 1e-6f);

    [Fact]
    public void AStoredCurveComesBackAsItsKindWithItsSettings()
    {
        var serializer = MessagePackSerializerFactory.Instance;
        EasingFunction[] curves = [new SineEase(EasingMode.EaseOut), new BackEase(EasingMode.EaseInOut, 3), new Steps(4), new PowerEase()];
        var copies = serializer.Deserialize<EasingFunction[]>(serializer.SerializeToBytes(curves))!;
        Assert.Equal(curves.Select(curve => (curve.GetType(), curve.Mode)), copies.Select(curve => (curve.GetType(), curve.Mode)));
        Assert.Equal(curves.Select(curve => curve.Ease(0.3f)), copies.Select(curve => curve.Ease(0.3f)));
        Assert.Null(((PowerEase)copies[3]).PowerInternal);
    }

    [Fact]
    public void AtLeastOneStepIsNeeded() => Assert.Throws<ArgumentOutOfRangeException>(() => new Steps(0));
}

using PvCommon.Randoms;

namespace PvCommon.Tests.Base.Randoms;

public class RandomTests
{
    public static TheoryData<RandomBase, uint[]> ReferenceSequences => new()
    {
        { new XorshiftRandom(0u), [3701687786, 458299110, 2500872618, 3633119408, 516391518] },
        { new XorshiftRandom(0ul), [3701687786, 458299110, 2500872618, 3633119408, 516391518] },
        { new XorshiftRandom(1u), [3701688298, 424875238, 2264943082, 3398242480, 215450140] },
        { new MersenneTwisterRandom(), [3510405877, 4290933890, 2191955339, 564929546, 152112058] },
        { new MersenneTwisterRandom(1), [3796174982, 4182529786, 2180050607, 3809380472, 2960793660] },
        { new MersenneTwisterRandom(0), [3510405877, 4290933890, 2191955339, 564929546, 152112058] },
    };

    [Theory]
    [MemberData(nameof(ReferenceSequences))]
    public void GeneratorsGiveTheirReferenceSequences(RandomBase random, uint[] expected) =>
        Assert.Equal(expected, Draw(random.NextUInt, 5));

    [Fact]
    public void RangesAreDerivedFromTheRawDraws()
    {
        Assert.Equal([1554204649, 424875238, 117459433, 1250758831, 215450140], Draw(new XorshiftRandom(1u).Next, 5));

        var percent = new XorshiftRandom(1u);
        Assert.Equal([99, 39, 83, 81, 41], Draw(() => percent.Next(1, 101), 5));

        Assert.Equal(
            [0.8618664690293372, 0.09892397513613105, 0.5273481556214392], Draw(new XorshiftRandom(1u).NextDouble, 3));
    }

    [Theory]
    [InlineData(0x00000000, 0)]
    [InlineData(0x80000000, 0)]
    [InlineData(0x80000001, 0)]
    [InlineData(0x7FFFFFFF, 2147483647)]
    [InlineData(0xFFFFFFFF, 2147483646)]
    public void WholeNumbersAreNeverNegative(uint draw, int expected) => Assert.Equal(expected, RandomBase.Clip(draw));

    [Fact]
    public void EmptyAndInvertedRangesTakeOneDrawEach()
    {
        var random = new ScriptedRandom(100, 100, 100, 100, 4_294_967_295, 3, uint.MaxValue, 0);

        Assert.Equal(100, random.Next(0));
        Assert.Equal(100u, random.NextUInt(0));
        Assert.Equal(107, random.Next(7, 7));
        Assert.Equal(107u, random.NextUInt(7, 7));
        Assert.Equal(14u, random.NextUInt(10, 5));
        Assert.Equal(2_147_483_645, random.Next(-5, 5));
        Assert.Equal(0.99999999976716935634613037109375, random.NextDouble());
        Assert.Equal(0, random.NextDouble());
        Assert.Equal(0, random.Left);
    }

    public static TheoryData<RandomBase, RandomBase> Twins => new()
    {
        { new XorshiftRandom(5u), new XorshiftRandom(6u) },
        { new MersenneTwisterRandom(5), new MersenneTwisterRandom(6) },
        { new NormalRandom(10, 2, 5u), new NormalRandom(0, 1, 6u) },
        { new PvCommon.Randoms.ExponentialRandom(3, 5u), new PvCommon.Randoms.ExponentialRandom(1, 6u) },
    };

    [Theory]
    [MemberData(nameof(Twins))]
    public void AStateSavedHalfWayContinuesInAnotherGenerator(RandomBase random, RandomBase other)
    {
        // Past index 255 of the Mersenne Twister's block, and with a spare number of the Gaussian.
        Draw(random.NextDouble, 301);

        var data = new byte[random.StateLength + 8];
        random.SaveState(data, 4);
        other.LoadState(data, 4);

        Assert.Equal(Draw(random.NextDouble, 700), Draw(other.NextDouble, 700));
        Assert.Equal(new byte[4], data[..4]);
        Assert.Equal(new byte[4], data[^4..]);
    }

    [Fact]
    public void TheStoredStateKeepsItsByteOrder()
    {
        var data = new byte[16];
        new XorshiftRandom(1u).SaveState(data, 0);
        Assert.Equal("15CD5B07E5559A17B53B101F33114905", Convert.ToHexString(data));
    }

    [Theory]
    [InlineData(16)]
    [InlineData(15)]
    public void ADamagedStateIsRefusedAndChangesNothing(int length)
    {
        var random = new XorshiftRandom(1u);
        Assert.ThrowsAny<ArgumentException>(() => random.LoadState(new byte[length], 0));
        Assert.Equal(3701688298, random.NextUInt());
    }

    [Fact]
    public void GaussianNumbersHaveTheirMeanAndDeviation()
    {
        var numbers = Draw(new NormalRandom(10, 2, 1u).NextDouble, 20_000);
        var mean = numbers.Average();

        Assert.Equal(10, mean, 0.1);
        Assert.Equal(2, Math.Sqrt(numbers.Average(x => (x - mean) * (x - mean))), 0.1);
    }

    [Fact]
    public void ExponentialNumbersFollowTheLogarithm()
    {
        Assert.Equal(1.3862943611198906, new PvCommon.Randoms.ExponentialRandom(2, ScriptedRandom.Of(0.5)).NextDouble(), 1e-15);
        Assert.Equal(double.PositiveInfinity, new PvCommon.Randoms.ExponentialRandom(2, ScriptedRandom.Of(0.0)).NextDouble());
        Assert.Equal(2, Draw(new PvCommon.ExponentialRandom(2, 1).NextDouble, 20_000).Average(), 0.1);
    }

    [Theory]
    [InlineData(-1.5, uint.MaxValue)]
    [InlineData(3.99, 3u)]
    [InlineData(-1e12, 0x80000000)]
    [InlineData(1e12, uint.MaxValue)]
    public void DistributedNumbersAreTruncatedToWholeOnes(double mean, uint expected) =>
        Assert.Equal(expected, new NormalRandom(mean, stdDev: 0, 1u).NextUInt());

    [Fact]
    public void ThePlatformAdapterDrawsFromOurGeneratorOnly()
    {
        var random = new ScriptedRandom(5, 15, 13, 1u << 31, 1u << 30);
        var adapter = (Random)random;

        Assert.Equal(5, adapter.Next());
        Assert.Equal(5, adapter.Next(10));
        Assert.Equal(4, adapter.Next(1, 11));
        Assert.Equal(0.5, adapter.NextDouble());
        Assert.Equal(0.25f, adapter.NextSingle());
        Assert.Throws<NotSupportedException>(() => adapter.NextBytes(new byte[1]));
    }

    private static T[] Draw<T>(Func<T> next, int count) => [.. Enumerable.Range(0, count).Select(_ => next())];
}

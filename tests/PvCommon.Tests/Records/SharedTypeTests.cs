/*
 * Tests the small value types: fractions, durations, dates, angles, conditions, shapes, bit sets,
 * maps and ids. The cases mostly pin edges, such as rounding, overflow, touching borders and reuse
 * of freed places, where an innocent change would alter results without failing to compile.
 */
using GeneratedCommon.CommonTypes;
using GeneratedCommon.CommonTypes.Shapes;
using GeneratedCommon.CommonTypes.Unsafe;
using PvCommon.Randoms;

namespace PvCommon.Tests.Records;

public sealed class SharedTypeTests
{
    [Fact]
    public void FractionsRoundTowardsZeroAndDifferInWhatOverflows()
    {
        // Scaling cuts off the rest: -12.5 becomes -12, 1234.5 becomes 1234 and two thirds become
        // 6666. Division by zero gives 0 rather than an exception.
        Assert.Equal((-12, 1234, 6666, 0), (new IntPercentage(-0.125f).Value, new Permyriad(0.12345).Value, Permyriad.Division(2, 3).Value, Permyriad.Division(5, 0).Value));
        Assert.Equal((25, 30, 0.75, 1.0), ((new IntPercentage(50) * new IntPercentage(50)).Value, (3 * new ShortPercentage(10)).Value, 3 * new Permyriad(2500), new Percentage(12.5) * 8));
        // The raw product is 10,000,000,000, too large for an int, so it must be computed wider
        // before dividing by 10,000.
        Assert.Equal(1_000_000, (new Permyriad(100_000) * new Permyriad(100_000)).Value);
        // IntPercentage wraps round, 4,000,000,000 - 4,294,967,296 = -294,967,296, while the
        // Permyriad sum below throws.
        Assert.Equal(-294_967_296, (new IntPercentage(2_000_000_000) + new IntPercentage(2_000_000_000)).Value);
        // Only the parts above one are added: 1 + 0.2 + 0.3 = 1.5.
        Assert.Equal(new PerMillion(1.5), PerMillion.SumRatio([new(1_200_000), new(1_300_000)]));
        Assert.Throws<OverflowException>(static () => new Permyriad(2_000_000_000) + new Permyriad(2_000_000_000));
        Assert.Throws<OverflowException>(static () => new ShortPercentage(327.67f));
    }

    [Fact]
    public void DurationsAndDatesFollowClockAndCalendar()
    {
        // One tick above 1500 ms already counts as greater, so comparing must not cut ticks down
        // to milliseconds.
        Assert.True(new Millisecond(1500) == TimeSpan.FromTicks(15_000_000) && TimeSpan.FromTicks(15_000_001) > new Millisecond(1500));
        // Conversions cut towards zero for negative values too: -1.5 s gives -1, -5.5 min gives -5
        // and -2.9999 ms gives -2. Dividing a duration by zero gives 0.
        Assert.Equal((-1, 0, -5, -2), (new Millisecond(-1500).ToSecond().Value, (new Second(7) / 0).Value, (new Minute(-10) * 0.55).Value, TimeSpan.FromTicks(-29_999).ToMillisecond().Value));
        // 2000 is a leap year because 400 divides it, 1900 is not, and a default Date is invalid.
        Assert.Equal((true, false, false), (Date.IsValid(2000, 2, 29), Date.IsValid(1900, 2, 29), default(Date).IsValid()));
        Assert.Equal(new Date(2024, 2, 29), new Date(2024, 3, 1).AddDays(-1));
        Assert.True(new Date(2023, 12, 31) < new Date(2024, 1, 1));
    }

    /// <summary>
    /// A turn has 256 coarse or 65,536 fine steps, so 90 degrees is 90 * 256 / 360 = 64. Degrees
    /// read back run from -180 up to but not including 180: 180 returns as -180 and 405 as 45.
    /// </summary>
    [Theory]
    [InlineData(90, 64, 90)]
    [InlineData(-90, 192, -90)]
    [InlineData(180, 128, -180)]
    [InlineData(405, 32, 45)]
    public void AnglesGoRoundAndPointCounterclockwiseFromUp(float degree, byte steps, float readBack)
    {
        var (coarse, fine) = (ByteAngle.FromDegree(degree), ShortAngle.FromDegree(degree));
        Assert.Equal((steps, readBack, steps * 256, readBack), (coarse.Value, coarse.Degree, fine.Value, fine.Degree));
        // Each type is rebuilt from the other's vector, so both must agree on direction and
        // rounding.
        Assert.Equal((coarse, fine), (ByteAngle.FromVector(fine.DirectionVector), ShortAngle.FromVector(coarse.DirectionVector)));
        Assert.Equal(-Math.Sin(degree * Math.PI / 180), coarse.DirectionVector.X, precision: 4);
    }

    /// <summary>
    /// Each character of passes stands for the tested values 1, 2 and 3 against a middle threshold:
    /// 2 itself, 2 of 4 as 0.5, or 2000 ms as two seconds. An undefined comparison passes nothing.
    /// </summary>
    [Theory]
    [InlineData(Comparison.Less, "x..")]
    [InlineData(Comparison.GreaterOrEqual, ".xx")]
    [InlineData(Comparison.NotEqual, "x.x")]
    [InlineData((Comparison)0, "...")]
    public void AConditionReadsAsTestedValueRelationThreshold(Comparison comparison, string passes) =>
        Assert.All(Enumerable.Range(1, 3), tested => Assert.All(
            [
                new IntValueCondition(2, comparison).Evaluate(tested),
                new RatioValueCondition(new(0.5), comparison).Evaluate(tested, 4),
                new TimeValueCondition(new(2000), comparison).Evaluate(new Second(tested)),
            ],
            result => Assert.Equal(passes[tested - 1] == 'x', result)));

    /// <summary>
    /// Both generators share a seed. If one of the four certain outcomes took a draw, random would
    /// fall out of step with its twin and the loop would fail.
    /// </summary>
    [Fact]
    public void WhatIsCertainTakesNoDraw()
    {
        var (random, twin) = (new XorshiftRandom(1), new XorshiftRandom(1));
        Assert.Equal((false, true, false, true), (random.Hit(new Percentage(-5)), random.Hit(Percentage.Unit), random.Hit(Permyriad.Zero), random.Hit(PerMillion.Unit)));
        Assert.All(Enumerable.Range(0, 100), _ => Assert.Equal(twin.NextUInt(1, 10_001) <= 5000, random.Hit(new Permyriad(5000))));
    }

    /// <summary>
    /// The circles' centres are 3 apart, exactly the sum of their radii, and do not intersect, yet
    /// a point on the rim is contained. The first rectangles share only a corner and do intersect.
    /// Points compare with ==, since float.Equals would call two NaN values equal.
    /// </summary>
    [Fact]
    public void TouchingCountsForRectanglesButNotForCircles()
    {
        Assert.False(new Circle(default, 1).Intersect(new Circle(new(3, 0), 2)));
        Assert.True(new Circle(default, 5).Contains(new Point(3, 4)));
        Assert.Equal((true, false), (new Rectangle(0, 0, 2, 2).Intersect(new(2, 2, 1, 1)), new Rectangle(0, 0, 2, 2).Intersect(new(0, 3, 1, 1))));
        Assert.NotEqual(new Point(float.NaN, 0), new Point(float.NaN, 0));
    }

    [Fact]
    public void BitsKeysAndIdsKeepTheirOrder()
    {
        var bits = BitArray32.Filled(3);
        // Indices wrap at 32, so 33 flips bit 1 and leaves 0 and 2 of the three filled bits.
        bits.Flip(33);
        bits[31] = true;
        Assert.Equal([0, 2, 31], bits.Index().Where(static bit => bit.Item).Select(static bit => bit.Index));

        var map = new Map<int, int> { [1] = 1, [2] = 2, [3] = 3 };
        Assert.True(map.Remove(1) && map.Remove(3));
        map[5] = 5;
        map.GetOrAddValueRef(6) = 6;
        // Freed places are reused last first: 5 takes the place of 3, then 6 that of 1, which sets
        // the order of enumeration.
        Assert.Equal([6, 2, 5], map.Select(static entry => entry.Value));

        var (pool, generator) = (new IdentityPool(), new IndexesIdentityGenerator(16_383));
        // The first two ids are 1 and 2, so 1 + 2 - 1 returns 2, which is rented again before 3 is
        // new. The generator starts at 16,383 and wraps to 0.
        pool.Return(pool.Rent() + pool.Rent() - 1);
        Assert.Equal((2UL, 3UL, 16_383, 0), (pool.Rent(), pool.Rent(), generator.Generate(), generator.Generate()));

        Id<Item>[] ids = [new(1)];
        // The int array is a view of the same memory, so writing to it changes the id.
        ids.UnsafeToIntArray()[0] = 7;
        Assert.Equal(7, ids[0].Value);
    }
}

/*
 * Checks number helpers at their edges: table-based trigonometry, clamping and floored division,
 * ratios in millionths, a wrapping bit array and interpolated instants. Table results are held to
 * the error the table allows or to the exact value it yields. Where randomness matters, a second
 * generator with the same seed shows how many draws were taken.
 */
namespace PvCommon.Tests.Base.Numbers;

public class MathTests
{
    /// <summary>
    /// The value for (1, 2) is that of the table, about 0.0016 above the true arctangent 0.46365.
    /// The origin gives 0.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 0.7853981633974483)]
    [InlineData(1, -1, 2.356194490192345)]
    [InlineData(-1, -1, -2.356194490192345)]
    [InlineData(1, 2, 0.46521500583636866)]
    [InlineData(0, -5, Math.PI)]
    [InlineData(-3, 0, -Math.PI / 2)]
    [InlineData(0, 0, 0)]
    public void TheArctangentIsLookedUpInEveryQuarter(double y, double x, double expected)
    {
        Assert.Equal(expected, SinCosTable.Atan2(y, x), 1e-15);
        Assert.Equal(expected, SinCosTableF.Atan2((float)y, (float)x), 1e-6);
    }

    [Fact]
    public void SineAndCosineAreRightToHalfAStepOverSeveralTurns()
    {
        for (var theta = -20f; theta < 20; theta += 0.01f)
        {
            // A table of 256 steps puts an angle at most half a step, π / 256, from its entry, and
            // sine and cosine change no faster than the angle.
            Assert.Equal(Math.Sin(theta), SinCosTable.SinCos(theta).Sin, Math.PI / 256);
            Assert.Equal(Math.Cos(theta), SinCosTableF.SinCos(theta).Cos, Math.PI / 256);
        }

        // The entry for angle 0 holds a rounding residue instead of an exact zero.
        Assert.Equal(-1.8369701987210297e-16, SinCosTable.Sin(0));
        // A step is 1.40625 degrees. Minus one step wraps to 255; halves go to the even index, so
        // 0.5 steps give 0 and 1.5 steps give 2.
        Assert.Equal([64, 255, 0, 2], new[] { 90, -1.40625, 0.703125, 2.109375 }.Select(x => SinCosTable.Angle.FromDegree(x).Index));
    }

    [Fact]
    public void PositionsAndQuotientsStayInTheirRanges()
    {
        Assert.Equal([0, 0, 0.5f, 1], new long[] { 5, 10, 15, 30 }.Select(x => MyMath.Normalize(x, 10, 20)));
        // A range without length counts as completed, even for a position before it.
        Assert.Equal(1, MyMath.Normalize(5, 10, 10));
        // Division rounds down: -7 = -3 * 3 + 2. With the bounds reversed, Clamp returns the upper
        // one.
        Assert.Equal((-3, 2, 3), (MyMath.Div(-7, 3), MyMath.Modulo(-7, 3), MyMath.Clamp(4, 5, 3)));
    }

    [Fact]
    public void RatiosTruncateAndRefuseToOverflow()
    {
        // 1.9 millionths are cut to 1 towards zero, on both sides.
        Assert.Equal((1, -1), (new Ratio(0.0000019).PerMillion, new Ratio(-0.0000019).PerMillion));
        Assert.Equal(Ratio.Percent(25), Ratio.Percent(50) * Ratio.Percent(50.0));
        // A missing number means the whole, and Clip brings Certain down to the unit.
        Assert.Equal((Ratio.Unit, Ratio.Unit), (new Ratio(null), Ratio.Certain.Clip()));
        Assert.Throws<OverflowException>(() => Ratio.Infinity + Ratio.Unit);
        Assert.Throws<OverflowException>(() => new Ratio(double.NaN));
    }

    [Fact]
    public void OnlyAnUncertainTrialDraws()
    {
        var (random, twin) = (new Random(1), new Random(1));
        Assert.False(Ratio.Zero.Check(random));
        Assert.True(Ratio.Unit.Check(random));
        // Zero and Unit drew nothing, so the twin is still level here. A draw equal to the ratio
        // counts as a success.
        Assert.Equal(twin.NextDouble() <= 0.5, Ratio.Percent(50).Check(random));
        Assert.Equal(twin.Next(), random.Next());
    }

    [Fact]
    public void BitIndexesWrap()
    {
        // Indexes are taken modulo 64: -1 sets bit 63, 64 sets bit 0, and 69 clears bit 5 again.
        var bits = new BitArray64 { [-1] = true, [64] = true, [5] = true, [69] = false };
        Assert.Equal(long.MinValue + 1, bits.Bits);
        Assert.True(bits[63]);
    }

    [Fact]
    public void InstantsAreInterpolatedAcrossOffsets()
    {
        // The ends are 0:00 and 1:00 in UTC, written with different offsets; the result has offset
        // zero.
        var origin = new DateTimeOffset(2020, 1, 1, 9, 0, 0, TimeSpan.FromHours(9));
        var middle = origin.Interpolate(origin.AddHours(1).ToOffset(TimeSpan.FromHours(-3)), 0.5);
        Assert.Equal(origin.AddMinutes(30), middle, TimeSpan.FromMilliseconds(1));
        Assert.Equal(TimeSpan.Zero, middle.Offset);
    }
}

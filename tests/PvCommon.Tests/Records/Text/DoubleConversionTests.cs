using System.Globalization;
using System.Text;
using GeneratedCommon.Text;

namespace PvCommon.Tests.Records.Text;

public class DoubleConversionTests
{
    [Theory]
    [InlineData(1200, false, "12", 2)]
    [InlineData(0.00105, false, "105", -5)]
    [InlineData(0.1f, true, "1", -1)]
    [InlineData(0.1f, false, "10000000149011612", -17)]
    [InlineData(double.MaxValue, false, "17976931348623157", 292)]
    public void DigitsHaveNoZerosAroundThem(double value, bool isSinglePrecision, string expected, int expectedExponent)
    {
        var digits = new byte[NumberStringBuffer.MaxDigits];

        DoubleConversion.ToString(value, isSinglePrecision, digits, out var length, out var exponent);

        Assert.Equal((expected, expectedExponent), (Encoding.UTF8.GetString(digits, 0, length), exponent));
    }

    [Fact]
    public void EveryTextReadsBackAsItsNumber()
    {
        var random = new Random(1);
        for (var i = 0; i < 20_000; i++)
        {
            // Any bits at all are nearly always huge or tiny, so every other number lies where the notation changes.
            var value = i % 2 == 0
                ? BitConverter.Int64BitsToDouble(random.NextInt64(long.MinValue, long.MaxValue))
                : Math.Round(random.NextDouble() - 0.5, random.Next(1, 16)) * Math.Pow(10, random.Next(-6, 20));

            Assert.Equal(double.IsFinite(value), DoubleConversion.ToString(value, out var number));
            Assert.Equal(value, double.Parse(number.ToString(), CultureInfo.InvariantCulture));
            Assert.Equal(float.IsFinite((float)value), DoubleConversion.ToString((float)value, out number));
            Assert.Equal((float)value, float.Parse(number.ToString(), CultureInfo.InvariantCulture));
        }
    }
}

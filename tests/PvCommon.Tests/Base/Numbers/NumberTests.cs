/*
 * Checks how numbers are turned into text, plus the small helpers for ranges and fractions. Most
 * formats are rows of Texts, which pair the expected text with the result of the call; one theory
 * compares them. Culture and StringBuilder output have tests of their own, since they need some
 * setting up.
 */
using System.Globalization;
using System.Text;
using PvCommon.Common;

namespace PvCommon.Tests.Base.Numbers;

public class NumberTests
{
    /// <summary>
    /// The texts are made when the data is read, under the culture current at that moment. Halves
    /// round away from zero: 2.5 gives 3 and -2.5 gives -3. Percentages keep trailing zeros while
    /// decimal strings drop them. Widths are minimums, so 123 padded to two digits stays whole, and
    /// a negative hex number has the width of its type.
    /// </summary>
    public static TheoryData<string, string> Texts => new()
    {
        { "1,234,567", 1234567.ToSeparateString() },
        { "-1,234", (-1234L).ToSeparateString() },
        { "3", 2.5.ToSeparateString() },
        { "-3", (-2.5).ToSeparateString() },
        { "12.5 %", 0.125.ToPercentage(1) },
        { "12.50 %", 0.125f.ToPercentage(2) },
        { "12.4 %", 0.1235.ToPercentage(1) },
        { "NaN", double.NaN.ToSeparateString() },
        { "300 %", 3.ToPercentage(0) },
        { "2.5", 2.5.ToDecimalString(2) },
        { "4", 4.0m.ToDecimalString(2) },
        { "0.13", 0.125.ToDecimalString(2) },
        { "6", 5.6.ToDecimalString(0) },
        { "07", 7.ToZeroPadding(2) },
        { "123", ((byte)123).ToZeroPadding(2) },
        { "-07", (-7).ToZeroPadding(2) },
        { "", 0.ToIntegerString(3) },
        { "0", 0.ToIntegerString(0) },
        { "1235", 1234.5.ToIntegerString(1) },
        { "A", 10.ToHex() },
        { "00FF", 255.ToHex(4) },
        { "FFFE", ((short)-2).ToHex() },
        { "12345", 0x12345u.ToHex(2) },
    };

    [Theory]
    [MemberData(nameof(Texts))]
    public void NumbersAreWrittenInTheirFormats(string expected, string actual) => Assert.Equal(expected, actual);

    [Fact]
    public void SeparatorsAreThoseOfTheCurrentCulture()
    {
        var culture = CultureInfo.CurrentCulture;
        // A culture created with new can be changed, unlike the shared read-only ones.
        CultureInfo.CurrentCulture = new("") { NumberFormat = { NumberGroupSeparator = "." } };
        try
        {
            Assert.Equal("1.234", 1234.ToSeparateString());
        }
        finally
        {
            // Restored even on failure, so that later code on this thread formats as before.
            CultureInfo.CurrentCulture = culture;
        }
    }

    [Fact]
    public void BytesAreWrittenWithTwoDigits()
    {
        // Both calls append to one builder; 5 needs its leading zero, or the bytes would run
        // together.
        var text = new StringBuilder();
        ((byte)0x3C).ToHex(text);
        ((byte)5).ToHex(text);
        Assert.Equal("3C05", text.ToString());
    }

    [Fact]
    public void RangesCountUpFromTheirStart()
    {
        Assert.Equal([5, 6, 7], 5.Range(3));
        // A negative count gives an empty sequence, where Enumerable.Range would throw.
        Assert.Empty(5L.Range(-2));
    }

    [Fact]
    public void FractionsGiveProgress()
    {
        // The division is done in floating point: integers would give 0 for 1/4 and throw for 0/0,
        // which is NaN here.
        Assert.Equal(0.25, new Fraction<int>(1, 4).ToProgress());
        Assert.Equal(ulong.MaxValue, new ValueFraction<ulong>(ulong.MaxValue, 1).ToProgress());
        Assert.Equal(10.0 / 3, new ValueRange<int>(10, 3).ToFraction().ToProgress());
        Assert.Equal(double.NaN, new Fraction<int>(0, 0).ToProgress());
    }
}

/*
 * Tests the casts into and out of Number, which remembers the kind of value it holds. Integers of
 * any tested width convert into each other, as do float and double, but a cast across kinds throws
 * and names both sides.
 */
using GeneratedCommon.Serialization;

namespace PvCommon.Tests.Records;

public class NumberTests
{
    [Fact]
    public void IntegersConvertToEveryWidthAndAreTruncated()
    {
        // Narrowing keeps the low bits: -5 becomes 256 - 5 = 251, 300 becomes 300 - 256 = 44, and
        // 200 as sbyte becomes 200 - 256 = -56.
        Assert.Equal((-5L, (short)-5, (byte)251), ((long)new Number(-5), (short)new Number(-5), (byte)new Number(-5)));
        Assert.Equal(((byte)44, (sbyte)-56), ((byte)new Number(300), (sbyte)new Number((byte)200)));
        Assert.Equal((ulong.MaxValue, -1L), ((ulong)new Number(ulong.MaxValue), (long)new Number(ulong.MaxValue)));
        Assert.Equal((1.5, 2.25f), ((double)new Number(1.5f), (float)new Number(2.25)));
    }

    [Fact]
    public void DatesKeepTheirOffset()
    {
        var date = new DateTimeOffset(2020, 1, 2, 3, 4, 5, TimeSpan.FromHours(-9.5));

        Assert.Equal(date, (DateTimeOffset)new Number(date));
        // DateTimeOffset equality compares only the instant, so a lost offset would pass the line
        // above.
        Assert.Equal(date.Offset, ((DateTimeOffset)new Number(date)).Offset);
    }

    [Fact]
    public void KindsDoNotMix()
    {
        Assert.Equal("cannot convert to int. actual: _double", Assert.Throws<InvalidCastException>(() => (int)new Number(1.0)).Message);
        Assert.Equal("cannot convert to int. actual: _bool", Assert.Throws<InvalidCastException>(() => (int)new Number(true)).Message);
        Assert.Equal("cannot convert to float. actual: _int", Assert.Throws<InvalidCastException>(() => (float)new Number(1)).Message);
        Assert.Equal("cannot convert to DateTime. actual: _DateTimeOffset", Assert.Throws<InvalidCastException>(() => (DateTime)new Number(DateTimeOffset.Now)).Message);
    }

    /// <summary>
    /// A null int? becomes a Number of its own null kind: int? takes it back, TryGet reports false,
    /// and a plain int cast throws.
    /// </summary>
    [Fact]
    public void OnlyOptionalTypesTakeTheNullNumber()
    {
        var number = (Number)(int?)null;

        Assert.Null((int?)number);
        Assert.False(number.TryGet(out int _));
        Assert.Equal("cannot convert to int. actual: _null", Assert.Throws<InvalidCastException>(() => (int)number).Message);
        Assert.Equal("", number.ToString());
    }
}

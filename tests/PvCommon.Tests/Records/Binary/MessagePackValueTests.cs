using GeneratedCommon.Serialization.Binary;

namespace PvCommon.Tests.Records.Binary;

public class MessagePackValueTests
{
    [Theory]
    [InlineData(0, "00")]
    [InlineData(127, "7f")]
    [InlineData(128, "cc80")]
    [InlineData(255, "ccff")]
    [InlineData(256, "cd0100")]
    [InlineData(65535, "cdffff")]
    [InlineData(65536, "ce00010000")]
    [InlineData(4294967296, "cf0000000100000000")]
    [InlineData(-1, "ff")]
    [InlineData(-32, "e0")]
    [InlineData(-33, "d0df")]
    [InlineData(-128, "d080")]
    [InlineData(-129, "d1ff7f")]
    [InlineData(-32769, "d2ffff7fff")]
    [InlineData(-2147483649, "d3ffffffff7fffffff")]
    public void IntegersTakeTheirSmallestForm(long value, string hex)
    {
        Assert.Equal(hex, Pack(value));
        Assert.Equal(value, Convert.ToInt64(Unpack(hex)));
    }

    [Theory]
    [InlineData(0, "a0")]
    [InlineData(31, "bf")]
    [InlineData(32, "d920")]
    [InlineData(256, "da0100")]
    [InlineData(65536, "db00010000")]
    public void TextsBeginWithTheirLength(int length, string hex)
    {
        var text = new string('x', length);

        var packed = Pack(text);

        Assert.StartsWith(hex, packed);
        Assert.Equal(text, Unpack(packed));
    }

    [Fact]
    public void ValuesOfAnyKindComeBack()
    {
        object?[] values = [5L, (short)-100, 1.5f, true, null, "é", new object?[] { 1L }, new Dictionary<string, object?> { ["k"] = 1L }];

        var packed = Pack(values);

        Assert.Equivalent(values, Unpack(packed));
        Assert.Equivalent(new Dictionary<string, object?>(), Unpack("810102"));
        Assert.Equal(new byte[] { 1, 2 }, Unpack("c4020102"));
    }

    [Theory]
    [InlineData("dd7fffffff01")]
    [InlineData("dfffffffff01")]
    [InlineData("c67fffffff01")]
    [InlineData("d20102")]
    public void LengthsAreNotBelieved(string hex) => Assert.Throws<FormatException>(() => Unpack(hex));

    [Fact]
    public void BareNumbersBeginWithTheirHighestByte()
    {
        using var buffer = new WriteBuffer(1);
        MessagePackPacker.Write(buffer, (ushort)0x0102);
        MessagePackPacker.Write(buffer, 0x03040506u);

        Assert.Equal("010203040506", Convert.ToHexStringLower(buffer.Full));
        Assert.Equal(0x02030405, buffer.Full.Array!.ReadInt32(1));
    }

    private static string Pack(object value)
    {
        using var buffer = new WriteBuffer(1);
        buffer.Pack(value);
        return Convert.ToHexStringLower(buffer.Full);
    }

    private static object? Unpack(string hex)
    {
        var data = new ReadBuffer(Convert.FromHexString(hex));
        return data.Unpack();
    }
}

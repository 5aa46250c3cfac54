using GeneratedCommon.Text;

namespace PvCommon.Tests.Records.Text;

public class Utf8StringTests
{
    [Fact]
    public void AViewIsItsBytesWhereverTheyLie()
    {
        var text = new Utf8String("xé😀y"u8.ToArray(), 1, 6);

        Assert.True(text.Equals("é😀") && text.Equals(new Utf8String("é😀")));
        Assert.Equal(FarmHash.GetHashCode("é😀"), text.GetHashCode());
        Assert.Equal([0xE9u, 0x1F600u], text.CodePoints);
        Assert.Equal("é", text.Substring(0, 2).ToString());
        Assert.Equal("index", Assert.Throws<ArgumentOutOfRangeException>(() => text.Substring(3, 4)).ParamName);
        Assert.Equal("a ", new Utf8String("\u3000\n a ").TrimStart().ToString());
        var nothing = new Utf8String(" ").TrimStart();
        Assert.Equal((0, 0), (nothing.Count(), nothing.CodePointLength));
    }

    [Fact]
    public void AWalkKnowsItsByteAndStaysBeforeACutOffEnd()
    {
        var walk = new Utf8String("xé😀yあ"u8.ToArray(), 1, 9).CodePoints.GetEnumerator();
        var positions = new List<int>();
        while (walk.MoveNext())
        {
            positions.Add(walk.PositionInCodeUnits);
        }

        Assert.Equal([0, 2, 6], positions);
        Assert.Equal((false, 7, 'y'), (walk.MoveNext(), walk.PositionInCodeUnits, (char)walk.Current));
        walk.Reset();
        Assert.Equal((true, 'é'), (walk.MoveNext(), (char)walk.Current));
    }

    [Fact]
    public void ASequenceThatIsCutOffIsNoCharacter()
    {
        Assert.Equal(Utf8Decoder.InvalidCount, Utf8Decoder.TryDecode(new byte[] { 0xE3 }, 0, out var codePoint));
        Assert.Equal(Utf8Decoder.EoS, codePoint);
        Assert.Equal(1, Utf8Decoder.TryDecode(new byte[] { 0x80 }, 0, out codePoint));
        Assert.Equal(0x80u, codePoint);
    }

    [Theory]
    [InlineData("a\r\nb", "a|b")]
    [InlineData("a\n\nb\n", "a|b")]
    [InlineData("", "")]
    public void LinesEndAtEitherBreak(string text, string lines)
    {
        var found = new List<string>();
        foreach (var line in new LineSplitter(text))
        {
            found.Add(line.ToString());
        }

        Assert.Equal(lines, string.Join('|', found));
    }

    [Theory]
    [InlineData(",a,,b", "|a||b")]
    [InlineData("a,", "a")]
    public void FieldsLieBetweenDelimiters(string text, string fields)
    {
        var found = new List<string>();
        foreach (var field in new Splitter(text, ','))
        {
            found.Add(field.ToString());
        }

        Assert.Equal(fields, string.Join('|', found));
    }
}

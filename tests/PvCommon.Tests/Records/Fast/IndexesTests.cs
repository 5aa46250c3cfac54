/*
 * Checks the Indexes path type: its display form, equality between packed and unpacked paths, and
 * the byte stream in which each path is written relative to the one before. Writer and parser must
 * both start from Indexes.Empty and Intra and carry the last path and returned mode along.
 */
using GeneratedCommon.Perf.Serialization;

namespace PvCommon.Tests.Records.Fast;

public sealed class IndexesTests
{
    /// <summary>
    /// Pins where packing stops: 8190 alone fits but 8191 does not, and five indices lose it once
    /// one of them is 255. An index of -1 behind others ends the path, so { 1, 2, -1, 4 } keeps
    /// only 1 and 2, while a leading -5 is kept.
    /// </summary>
    [Theory]
    [InlineData(new[] { 5 }, "0000000000000029")]
    [InlineData(new[] { 1, 2, -1, 4 }, "000000000002000A")]
    [InlineData(new[] { 1, 2, 3, 4, 5 }, "0000050403020105")]
    [InlineData(new[] { 8190 }, "000000000000FFF1")]
    [InlineData(new[] { 8191 }, "{ 8191 }")]
    [InlineData(new[] { 0, 65535 }, "{ 0 65535 }")]
    [InlineData(new[] { -5 }, "{ -5 }")]
    [InlineData(new[] { 255, 1, 1, 1, 1 }, "{ 255 1 1 1 1 }")]
    [InlineData(new[] { 70000, 1, -1 }, "{ 70000 1 }")]
    public void APathIsPackedWhereItFitsAndEqualInEitherForm(int[] indices, string form)
    {
        var path = new Indexes(indices.AsSpan());
        Assert.Equal(form, path.GetDebuggerDisplay());
        // The queue must collapse three equal paths into one entry, the last rebuilt from the
        // first index and the shifted rest.
        Assert.Single(new IndexesQueue { path, new Indexes(indices), new Indexes(path[0]).Append(path.Shift().GetSpan(new int[7])) });
    }

    [Fact]
    public void PathsFollowEachOtherByTheirDifferencesHoweverFarApart()
    {
        // The literal pins the bytes themselves, since a round trip alone would still pass if
        // writer and parser changed together.
        Assert.Equal("020200FD4144FF0104FE4040", Convert.ToHexString(Write([new(2, 0), new(2, 1), new(2, 5), new(4), new(4), new(4)])));

        // The fixed seed repeats the same paths on each run; lengths are 0 to 3, and now and then
        // 4.
        var random = new Random(1);
        int[] indices = [0, 1, 63, 64, 32_703, 32_704, 32_833, 100_000, int.MaxValue];
        Indexes[] paths = [.. Enumerable.Range(0, 5000).Select(_ => new Indexes(random.GetItems(indices, random.Next(20) == 0 ? 4 : random.Next(4))))];
        var parser = new Parser(Write(paths));
        var (path, mode) = (Indexes.Empty, IndexesDeltaMode.Intra);
        foreach (var expected in paths)
        {
            mode = parser.Read(out path, path, mode);
            Assert.Equal(expected, path);
        }
    }

    private static byte[] Write(Indexes[] paths) => FastBytes.Of((ref f) =>
    {
        var (prev, mode) = (Indexes.Empty, IndexesDeltaMode.Intra);
        // The right side is evaluated before the assignment, so Write still sees the previous path
        // and mode.
        foreach (var path in paths)
        {
            (prev, mode) = (path, f.Write(path, prev, mode));
        }
    });
}

/*
 * Tests the serializer's convenience methods: reuse of kept bytes, reading from streams, and the
 * treatment of null.
 */
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Json;

namespace PvCommon.Tests.Records;

public class SerializerExtensionsTests
{
    private static readonly JsonSerializerFactory Factory = JsonSerializerFactory.Instance;

    /// <summary>
    /// The first call keeps its bytes in the list and marks it as cached, so the added 2 goes
    /// unnoticed until IsCached is cleared.
    /// </summary>
    [Fact]
    public void AValueThatKeepsItsEncodingIsWrittenOnce()
    {
        var answer = new CachedNumbers { 1 };

        var first = Factory.SerializeToBytes(answer);
        answer.Add(2);

        Assert.Same(first, Factory.SerializeToBytes(answer));
        answer.IsCached = false;
        Assert.Equal("[1,2]", Factory.SerializeToString(answer));
    }

    [Fact]
    public async Task StreamsAreReadFromWhereTheyStandToTheirEnd()
    {
        var stream = new MemoryStream();
        Factory.Serialize(new[] { 1, 2 }, stream);
        stream.WriteByte((byte)' ');
        Factory.Serialize(new[] { 3 }, stream);

        // [1,2] takes bytes 0 to 4 and the space byte 5, so [3] starts at 6. Reading again at the
        // end of the stream gives null.
        stream.Position = 6;

        var rest = await Factory.DeserializeAsync<int[]>(stream);
        Assert.Equal(3, Assert.Single(rest!));
        Assert.Null(Factory.Deserialize<int[]>(stream));
        Assert.Null(Factory.SerializeToString(null));
        Assert.Throws<NullReferenceException>(() => Factory.DeserializeFromString<int>("null"));
    }

    private sealed class CachedNumbers : List<int>, ICachedSerializable
    {
        public byte[]? SerializedData { get; set; }

        public bool IsCached { get; set; }
    }
}

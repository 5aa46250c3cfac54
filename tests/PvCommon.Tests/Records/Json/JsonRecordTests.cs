/*
 * Tests the JSON serializer in both directions: exact text for values, piecewise writing, tolerant
 * reading, choice of a family's kind by its discriminator, and the errors for text that cannot be
 * read. The cases share one default factory, and those about line ends or empty arrays build their
 * own with other settings. Round trips compare text with text, so the sample records need no
 * equality of their own.
 */
using System.Text;
using GeneratedCommon.CommonTypes;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Json;

namespace PvCommon.Tests.Records.Json;

public class JsonRecordTests
{
    private static readonly JsonSerializerFactory Factory = JsonSerializerFactory.Instance;

    /// <summary>
    /// Each row holds the text, the value and the type to read it back as; a null type means the
    /// value is only written. The type may be wider than the value, as with ShopMasterMedal read as
    /// ShopMaster, where the discriminator must find the kind. Null members are left out but empty
    /// arrays stay. Volume's text lacks effects and must still lack it after reading, so the 1 from
    /// its constructor must not survive. Midnight UTC comes out as 09:00, and a lone surrogate
    /// becomes U+FFFD.
    /// </summary>
    public static TheoryData<string, object?, Type> Values => new()
    {
        { """{"id":7,"item_master_id":1001,"value":0,"is_cursed":false}""", new Item(7, 1001, 0, null, false), typeof(Item) },
        { """{"discriminator":1,"id":5,"order":6,"items":[]}""", new ShopMasterMedal(5, 6, null, []), typeof(ShopMaster) },
        { """{"bgm":0.5}""", new Volume { Music = 0.5, Effects = null }, typeof(Volume) },
        { """[{"r":255,"g":128,"b":0},{"a":0,"r":0,"g":0,"b":0}]""", new Color[] { new(null, 255, 128, 0), new(0, 0, 0, 0) }, typeof(Color[]) },
        { "[1,2,255]", new byte[] { 1, 2, 255 }, typeof(byte[]) },
        { "18446744073709551615", ulong.MaxValue, typeof(ulong) },
        { "-9223372036854775808", long.MinValue, typeof(long) },
        { "\"2024/01/01 09:00:00\"", new DateTimeOffset(2024, 1, 1, 0, 0, 0, TimeSpan.Zero), typeof(DateTimeOffset) },
        { "\"0005/01/02 03:04:05\"", new DateTime(5, 1, 2, 3, 4, 5), null! },
        { "\"a\\t\\\"\\\\\\r\\né/\u0001\"", "a\t\"\\\r\né/\u0001", typeof(string) },
        { "\"x\uFFFD\"", "x\uD800", typeof(string) },
        { "0", -0.0, typeof(double) },
        { "0.0001", 0.0001, typeof(double) },
        { "1E-05", 0.00001, typeof(double) },
        { "123456789012345", 123456789012345.0, typeof(double) },
        { "1E+15", 1e15, typeof(double) },
        { "-1.0000000000000005E+15", -1000000000000000.5, typeof(double) },
        { "1.2345678901234568E+16", 12345678901234568.0, typeof(double) },
        { "-1.5E-300", -1.5e-300, typeof(double) },
        { "5E-324", double.Epsilon, typeof(double) },
        { "0.1", 0.1f, typeof(float) },
        { "1.6777216E+07", 16777216f, typeof(float) },
        { "1000", TimeSpan.FromTicks(1000), typeof(TimeSpan) },
        { "42", (ItemId)42, typeof(ItemId?) },
        { "null", null, typeof(Item) },
    };

    [Theory]
    [MemberData(nameof(Values))]
    public void ValuesHaveTheirTextAndComeBack(string json, object? value, Type? type)
    {
        Assert.Equal(json, value is null ? "null" : Factory.SerializeToString(value));
        if (type is not null)
        {
            // SerializeToString gives a null reference for null, not the text, hence the fallback.
            Assert.Equal(json, Factory.SerializeToString(Factory.DeserializeFromString(json, type)) ?? "null");
        }
    }

    /// <summary>
    /// Line ends are CRLF unless Lf is set, and a null member is left out inside the nested record
    /// too.
    /// </summary>
    [Theory]
    [InlineData(JsonSerializeSettings.None, "{\r\n  \"id\": 1,\r\n  \"item_master_id\": 2,\r\n  \"value\": 3,\r\n  \"bonus_ability\": {\r\n    \"corrected_rank\": 4\r\n  },\r\n  \"is_cursed\": true\r\n}")]
    [InlineData(JsonSerializeSettings.Lf, "{\n  \"id\": 1,\n  \"item_master_id\": 2,\n  \"value\": 3,\n  \"bonus_ability\": {\n    \"corrected_rank\": 4\n  },\n  \"is_cursed\": true\n}")]
    public void IndentedTextIsForPeople(JsonSerializeSettings settings, string json) =>
        Assert.Equal(json, new JsonSerializerFactory(settings).SerializeToString(new Item(1, 2, 3, new(4, null), true), indent: true));

    /// <summary>
    /// The writer adds no quotes or separators between pieces. The second argument of WriteInt is a
    /// digit count: 7 in two digits gives 07, and -12345 in three keeps the sign and the last three
    /// digits, -345. Only WriteEscapedString puts a backslash before the quote.
    /// </summary>
    [Fact]
    public void TextCanBeWrittenPieceByPiece()
    {
        using var writer = new JsonSerializer(JsonSerializeSettings.None, indent: false);

        writer.WriteInt(7, 2);
        writer.WriteInt(-12345, 3);
        writer.WriteRawString("\"é");
        writer.WriteEscapedString("\"é");
        writer.Write(new DateTimeOffset(2024, 1, 1, 0, 0, 0, TimeSpan.Zero));

        Assert.Equal("07-345\"é\\\"é2024/01/01 09:00:00", Encoding.UTF8.GetString(writer.Full));
    }

    /// <summary>
    /// The default settings write an empty array as [], as the medal row in Values shows;
    /// Observable drops the member.
    /// </summary>
    [Fact]
    public void ObservableTextLeavesOutEmptyArrays() =>
        Assert.Equal("{\"discriminator\":1,\"id\":0,\"order\":0}", new JsonSerializerFactory(JsonSerializeSettings.Observable).SerializeToString(new ShopMasterMedal(0, 0, null, [])));

    /// <summary>
    /// Stray or missing commas, a byte order mark and unknown members are accepted. The unknown
    /// value holds brackets inside strings, so skipping it by counting brackets alone would fail.
    /// Of two equal keys the last wins, giving 3, and a missing item_master_id stays 0. The unknown
    /// escape \q vanishes, while the surrogate pair becomes one emoji.
    /// </summary>
    [Fact]
    public void TheReaderIsLenientWhereNothingCanBeMisread()
    {
        var json = """
            { ,, "is_cursed": true  "unknown": {"id": [8, {"}": "]"}], "x": null}, "id": 1,
              "value": 2, "value": 3, "bonus_ability": {"ability": {"name": "\u00e9\/\q\"\ud83d\ude00"}}, "":
            """;

        // Cuts off the unfinished empty key at the last comma, then closes the object behind a
        // trailing comma.
        var item = Factory.DeserializeFromString<Item>("\uFEFF" + json[..json.LastIndexOf(',')] + ",}")!;

        Assert.Equivalent(new { Id = 1, ItemMasterId = 0, Value = 3, IsCursed = true }, item);
        Assert.Equal("é/\"😀", item.BonusAbility!.Ability!.Name);
    }

    /// <summary>
    /// The first shop carries a nested discriminator 0 before its own 1 and must still become a
    /// medal. Kind 2 is dropped: as a single value it reads as null, and in an array it disappears,
    /// so four entries become three while the explicit null stays. An object without a
    /// discriminator throws.
    /// </summary>
    [Fact]
    public void KindsAreFoundByTheirOwnMembersOnly()
    {
        var street = Factory.DeserializeFromString<Street>(
            """{"best":{"discriminator":2},"shops":[{"items":[{"discriminator":0}],"id":3,"discriminator":1},{"discriminator":2,"numbers":[1]},null,{"discriminator":0}]}""")!;

        Assert.Null(street.Best);
        Assert.Collection(street.Shops!, shop => Assert.Equal(3, Assert.IsType<ShopMasterMedal>(shop).Id), Assert.Null, shop => Assert.IsType<ShopMasterGold>(shop));
        Assert.Throws<JsonDeserializerException>(() => Factory.DeserializeFromString<ShopMaster[]>("""[{"id":1},{"discriminator":0}]"""));
    }

    /// <summary>
    /// The message is the kind of the unexpected token, the raw text where a number cannot be
    /// parsed, or NONE where the text ends too early. Even an unknown member needs a value, and an
    /// empty key is refused.
    /// </summary>
    [Theory]
    [InlineData("""{"id":true}""", "TRUE")]
    [InlineData("""{"id":1.5}""", "1.5")]
    [InlineData("""{"id":12a}""", "12a")]
    [InlineData("""{"id":99999999999999999999}""", "99999999999999999999")]
    [InlineData("""{"id":x}""", "x")]
    [InlineData("""{"id":""", "NONE")]
    [InlineData("""{"id":1""", "NONE")]
    [InlineData("""{"id""", "NONE")]
    [InlineData("""{"id" 1}""", "NUMBER")]
    [InlineData("""{"":1}""", "STRING")]
    [InlineData("""{"other":}""", "CURLY_CLOSE")]
    [InlineData("""{"other":[1""", "NONE")]
    [InlineData("""{"bonus_ability":{"ability":{"name":"a""", "NONE")]
    [InlineData("""{"bonus_ability":{"ability":{"name":"a\""", "NONE")]
    [InlineData("""{"bonus_ability":[1]}""", "SQUARED_OPEN")]
    public void WhatCannotBeReadIsNamed(string json, string message) =>
        Assert.Equal(message, Assert.Throws<JsonDeserializerException>(() => Factory.DeserializeFromString<Item>(json)).Message);

    [Fact]
    public void ErrorsTellWhereTheyAre()
    {
        var error = Assert.Throws<JsonDeserializerException>(() => Factory.DeserializeFromString<Item>("{\"bonus_ability\":\r\n{\"ability\":{\"name\":x}}}"));

        Assert.Equal("bonus_ability.ability.name", error.Diagnostics.Key);
        // The first line takes 17 characters and its line end 2, and x has 19 before it on the
        // second, so its offset is 38 and its length 1. Rows count from 1, columns from 0.
        Assert.Equal("token: (x), row/col: (2, 19) range: (38, 1)", error.Diagnostics.ToString());

        error = Assert.Throws<JsonDeserializerException>(() => Factory.DeserializeFromString<Item[]>("""[{"id":1}, {"id":x}]"""));
        // Inside an array the token reaches from the start of the failing element to the bad
        // value.
        Assert.Equal("{\"id\":x", error.Diagnostics.Token.ToString());
    }

    /// <summary>
    /// Unbounded recursion would overflow the stack and end the process, so deep nesting has to end
    /// in an exception that can be caught. NaN has no JSON form and is refused when writing.
    /// </summary>
    [Fact]
    public void NestingWithoutEndIsRefused()
    {
        var nested = string.Concat(Enumerable.Repeat("{\"next\":", 100_000));

        Assert.Throws<JsonDeserializerException>(() => Factory.DeserializeFromString<Ability>(nested));
        Assert.Throws<InvalidOperationException>(() => Factory.SerializeToString(double.NaN));
    }
}

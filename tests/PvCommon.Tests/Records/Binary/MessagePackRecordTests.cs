using GeneratedCommon.CommonTypes;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using GeneratedCommon.Serialization.Json;

namespace PvCommon.Tests.Records.Binary;

public class MessagePackRecordTests
{
    private static readonly MessagePackSerializerFactory Factory = MessagePackSerializerFactory.Instance;

    public static TheoryData<string, object?, Type> Values => new()
    {
        { "17 07 cd03e9 00 c2", new Item(7, 1001, 0, null, false), typeof(Item) },
        { "1f 07 cd03e9 00 01 02 c2", new Item(7, 1001, 0, new(2, null), false), typeof(Item) },
        { "01 00 4b 01 02 00 64", new ShopMaster[] { new ShopMasterGold(1, 2, null, SellingType.Anytime, null, null, 100) }, typeof(ShopMaster[]) },
        { "01 03 05 06", new ShopMasterMedal(5, 6, null, null), typeof(ShopMasterMedal) },
        { "00", new Ability(), typeof(Ability) },
        { "0e ccff cc80 00", new Color(null, 255, 128, 0), typeof(Color) },
        { "0f ccff 01 02 03", new Color(255, 1, 2, 3), typeof(Color) },
        { "c0", null, typeof(Item) },
        { "14 0001020304050607 08090a0b0c0d0e0f 10111213", Enumerable.Range(0, 20).ToArray(), typeof(int[]) },
        { "02 a161 c0", new[] { "a", null }, typeof(string[]) },
        { "cd05dc", new DateTimeOffset(1900, 1, 1, 0, 0, 1, 500, TimeSpan.Zero), typeof(DateTimeOffset) },
        { "cd05dc", SerializerTime.LocalBase.AddMilliseconds(1500), typeof(DateTime) },
        { "cd03e8", TimeSpan.FromTicks(1000), typeof(TimeSpan) },
        { "2a", (ItemId)42, typeof(ItemId?) },
        { "01", SellingType.JustOnce, typeof(SellingType) },
    };

    [Theory]
    [MemberData(nameof(Values))]
    public void ValuesHaveTheirBytesAndComeBack(string hex, object? value, Type type)
    {
        var bytes = Bytes(hex);

        Assert.Equal(bytes, Factory.SerializeToBytes(value));
        Assert.Equal(bytes, Factory.SerializeToBytes(Factory.Deserialize(type, bytes)));
    }

    [Fact]
    public void EveryKindOfFieldComesBack()
    {
        var date = new DateTimeOffset(2024, 7, 1, 12, 30, 0, TimeSpan.FromHours(9));
        var record = new Everything
        {
            Double = -1.5e-300,
            Float = 0.1f,
            Long = long.MinValue,
            Byte = 200,
            Type = SellingType.JustOnce,
            OptionalType = SellingType.Anytime,
            Date = date,
            OptionalDate = date,
            Item = (ItemId)(-33),
            OptionalItem = (ItemId)70000,
            Color = new(0, 1, 2, 3),
            OptionalColor = new(null, 1, 2, 3),
            Text = new string('é', 40000),
            Numbers = [],
            Truths = [true, false],
            Bytes = [1, 255],
            Texts = ["", null],
            Items = [(ItemId)1, (ItemId)2],
            Types = [SellingType.JustOnce],
            Duration = TimeSpan.FromDays(1),
            Records = [new(1, 2, 3, null, true), null],
        };

        var copy = Factory.Deserialize<Everything>(Factory.SerializeToBytes(record))!;

        Assert.Equivalent(record, copy, strict: true);
        Assert.Equal(TimeZoneInfo.Local.GetUtcOffset(date), copy.Date.Offset);
    }

    [Fact]
    public void AnAliasOfNoTextComesBack()
    {
        var record = new Everything();

        foreach (ISerializerFactory factory in (ISerializerFactory[])[Factory, JsonSerializerFactory.Instance])
        {
            Assert.Equal(default, factory.Deserialize<Everything>(factory.SerializeToBytes(record))!.Name);
        }
    }

    [Fact]
    public void RecordsOfReservedKindsLeaveNoTrace()
    {
        var street = new Street(new ShopMasterReserved(), [new ShopMasterGold(), new ShopMasterReserved(1, 2, "x", [3]), null, new ShopMasterMedal()]);

        var copy = Factory.Deserialize<Street>(Factory.SerializeToBytes(street))!;

        Assert.Null(copy.Best);
        Assert.Collection(copy.Shops!, shop => Assert.IsType<ShopMasterGold>(shop), Assert.Null, shop => Assert.IsType<ShopMasterMedal>(shop));
    }

    [Fact]
    public void AFileLeavesOutWhatIsEmptyWhateverTheConstructorSets() =>
        Assert.Equivalent(new { Music = 0.0, Effects = (double?)null }, Factory.Deserialize<Volume>(Bytes("00")));

    [Fact]
    public void AReaderServesOneInputAtATime()
    {
        var first = Factory.GetDeserializer(Bytes("01"));
        first.Dispose();
        first.Dispose();

        using var second = Factory.GetDeserializer(Bytes("02"));
        using var third = Factory.GetDeserializer(Bytes("03"));

        Assert.Equal((2, 3), (second.Deserialize(typeof(int)), third.Deserialize(typeof(int))));
    }

    [Fact]
    public void NoDataAreNoValue()
    {
        Assert.Null(Factory.Deserialize<Item>([]));
        Assert.Equal(0, Factory.Deserialize<int>([]));
    }

    [Theory]
    [InlineData("3f 07 cd03e9 00 00 c2 05", typeof(Item), typeof(NewerDataException))]
    [InlineData("01 09 4b 01 02 00 64", typeof(ShopMaster[]), typeof(NewerDataException))]
    [InlineData("17 07 cd03", typeof(Item), typeof(FormatException))]
    [InlineData("01", typeof(Ability), typeof(FormatException))]
    [InlineData("01 a561", typeof(Ability), typeof(FormatException))]
    [InlineData("01 dbffffffff", typeof(Ability), typeof(FormatException))]
    [InlineData("01 05", typeof(Ability), typeof(InvalidCastException))]
    [InlineData("01 a161", typeof(Item), typeof(InvalidOperationException))]
    [InlineData("01 ca3f800000", typeof(Item), typeof(InvalidCastException))]
    [InlineData("01 c0", typeof(Item), typeof(InvalidCastException))]
    [InlineData("cd0400 c0", typeof(Everything), typeof(InvalidCastException))]
    [InlineData("ce7fffffff 00", typeof(Item[]), typeof(FormatException))]
    [InlineData("ff 00", typeof(int[]), typeof(FormatException))]
    [InlineData("02 c0 c3", typeof(bool[]), typeof(InvalidCastException))]
    [InlineData("cf7fffffffffffffff", typeof(DateTimeOffset), typeof(FormatException))]
    public void DamagedDataAreRefused(string hex, Type type, Type error) =>
        Assert.Throws(error, () => Factory.Deserialize(type, Bytes(hex)));

    [Fact]
    public void NestingWithoutEndIsRefused() =>
        Assert.Throws<FormatException>(() => Factory.Deserialize<Ability>(Enumerable.Repeat((byte)2, 1_000_000).ToArray()));

    /// <summary>Each crate announces nearly as many crates in it as bytes follow.</summary>
    [Fact]
    public void ArraysInArraysTakeNoMoreRoomThanTheDataCanFill()
    {
        var data = Enumerable.Repeat(Bytes("01 ce000fff00"), 200_000).SelectMany(static crate => crate).ToArray();
        var before = GC.GetAllocatedBytesForCurrentThread();

        Assert.Throws<FormatException>(() => Factory.Deserialize<Crate>(data));

        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 20_000_000);
    }

    [Fact]
    public void WhatNoReaderWouldAcceptIsNotWritten()
    {
        var deepest = new Ability();
        for (var i = 1; i < 64; i++)
        {
            deepest = new Ability(null, deepest);
        }

        foreach (ISerializerFactory factory in (ISerializerFactory[])[Factory, JsonSerializerFactory.Instance])
        {
            Assert.NotNull(factory.Deserialize<Ability>(factory.SerializeToBytes(deepest)));
            Assert.Throws<InvalidOperationException>(() => factory.SerializeToBytes(new Ability(null, deepest)));
        }
    }

    private static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));
}

using System.Collections.ObjectModel;
using GeneratedCommon.CommonTypes;
using GeneratedCommon.CommonTypes.Perf;
using GeneratedCommon.Perf.Serialization;
using GeneratedCommon.Reflection;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using GeneratedCommon.Serialization.Json;
using GeneratedCommon.Serialization.PerfInterop;
using PvCommon.Timeline;
using static GeneratedCommon.Perf.Serialization.SerializeExetnsions;
using Packer = GeneratedCommon.Perf.Serialization.MessagePackPacker;
using ReadBuffer = GeneratedCommon.Perf.Serialization.ReadBuffer;
using Unpacker = GeneratedCommon.Perf.Serialization.MessagePackUnpacker;
using WriteBuffer = GeneratedCommon.Perf.Serialization.WriteBuffer;

namespace PvCommon.Tests.Records.Fast;

public sealed class FastFormatTests
{
    private static readonly SerializerFactory Bridge = SerializerFactory.Instance;

    [Fact]
    public void ValuesHaveTheirBytesAndComeBack()
    {
        Check("7F", 127L);
        Check("CC80", (byte)128);
        Check("E0", (sbyte)-32);
        Check("D0DF", (short)-33);
        Check("D09C", -100);
        Check("D17FFF", -129);
        Check("CDE803", (ushort)1000);
        Check("CE00000100", 65536u);
        Check("CF0000000001000000", 1L << 32);
        Check("CFFFFFFFFFFFFFFFFF", ulong.MaxValue);
        Check("D2FF7FFFFF", -32769);
        Check("D3FFFFFF7FFFFFFFFF", int.MinValue - 1L);
        Check("C3", true);
        Check("CA0000C03F", 1.5f);
        Check("C0", (double?)null);
        Check("A461006200", "ab");
        Check("BE" + string.Concat(Enumerable.Repeat("6100", 15)), new string('a', 15));
        Check("D920" + string.Concat(Enumerable.Repeat("6100", 16)), new string('a', 16));
        Check("CF00C0692AC9000000CD1C02", new DateTimeOffset(TimeSpan.TicksPerDay, TimeSpan.FromHours(9)));
        Check("05", (Comparison?)Comparison.GreaterOrEqual);
        Check("0005", new ElapsedTimeAlias(TimeSpan.FromTicks(5)));
        Check("0005", (Second?)new Second(5));
        Check<ElapsedTimeAlias, ElapsedTimeAlias.Shapes>("05", new(TimeSpan.FromTicks(5)));
        Check<Permyriad, Permyriad.Shapes>("CD1027", Permyriad.Unit);
        Check<Percentage, Percentage.Shapes>("CB0000000000002940", new(12.5));
        Check<Date, Date.Shapes>("00CDE8070309", new(2024, 3, 9));
        Check<Color, Color.Shapes>("00C0CCFFCC8000", new(null, 255, 128, 0));
        Check<Color?, NullableShapes<Color, Color.Shapes>>("00CCFF010203", new Color(255, 1, 2, 3));
        Check<IdValue<Item>, IdValue<Item>.Shapes>("000328", new(3, 40));
        Check<EasingFunction, EasingFunction.Shapes>("0B00", new SineEase());
        Check<Array<int?>, Array<int?>.Shapes>("0301C003", new([1, null, 3]));
        Check<Array<int>, Array<int>.Shapes>("00", new([]));
        Check<Array<int>, Array<int>.Shapes>("C0", default);
        Check<Array<int>, Array<int>.Shapes>("CD2C01" + new string('0', 600), new(new int[300]));
        Check<Map<int, int>?, Map<int, int>.Shapes>("00020746031E", new() { [7] = 70, [3] = 30 });
        Check<Indexes, Indexes.Shapes>("020301", new(3, 1));
        Check<Indexes, Indexes.Shapes>("01CE70110100", new(70000));
        Assert.Equal("02010ACD2C0114", Convert.ToHexString(FastBytes.Of(static (ref f) =>
        {
            Map<int, int>? map = new() { [1] = 10, [300] = 20 };
            f.Write(ref map, default);
        })));
    }

    [Fact]
    public void AMapThatWasReadCanBeWrittenAgain()
    {
        var bytes = Convert.FromHexString("81A26B0091C3");
        var buffer = new ReadBuffer(bytes);
        var map = Unpacker.Unpack(ref buffer);
        var copy = new WriteBuffer(16);
        Packer.Pack(ref copy, map);
        using var memory = copy.GetMemory();
        Assert.Equal(bytes, memory.Memory.ToArray());
    }

    [Fact]
    public void EveryFastTypeSurvivesEveryFormat()
    {
        var types = typeof(Color).Assembly.GetTypes().Where(static type => type.IsAssignableTo(typeof(ISerializable)) && type is { IsAbstract: false })
            .Select(static type => type.IsGenericTypeDefinition ? type.MakeGenericType([.. type.GetGenericArguments().Select(static _ => typeof(int))]) : type)
            .ToArray();
        Assert.Equal(49, types.Length);
        Assert.Equal(60, typeof(Color).Assembly.GetTypes().Count(static type => type.Name.EndsWith("Pse", StringComparison.Ordinal)));
        Assert.All(types, type =>
        {
            var sample = CreateSample(type);
            var bytes = Bridge.SerializeToBytes(sample);
            Assert.NotEqual(Bridge.SerializeToBytes(Activator.CreateInstance(type, nonPublic: true)), bytes);
            ISerializerFactory[] formats = sample is IRecordAccessor ? [Bridge, MessagePackSerializerFactory.Instance, JsonSerializerFactory.Instance] : [Bridge];
            var declared = sample is EasingFunction ? typeof(EasingFunction) : type;
            Assert.All(formats, format => Assert.Equal(bytes, Bridge.SerializeToBytes(format.Deserialize(declared, format.SerializeToBytes(sample)))));
        });
    }

    [Fact]
    public void APathWritesAndReadsOnlyItsElement()
    {
        Color[]? colors = [default, new(1, 2, 3, 4)];
        var parser = new Parser(FastBytes.Of((ref f) => f.Write(ref colors, new Indexes(1))));
        ObservableCollection<Color>? list = [default, default];
        var told = 0;
        list.CollectionChanged += (_, _) => told++;
        parser.ReadArray<Color, Color.Shapes>(ref list, new Indexes(1));

        Assert.Equal(Convert.FromHexString("0200C00000000001020304"), FastBytes.Of((ref f) => f.WriteArray<Color, Color.Shapes>(ref list, default)));
        Assert.Equal((0, 1), (parser.Remaining, told));

        var numbers = new Array<int>([1, 2, 3]);
        parser = new Parser([9]);
        parser.Read(ref numbers, new Indexes(2));
        Assert.Equal([1, 2, 9], numbers.Value!);
    }

    [Theory]
    [InlineData("0000C0C00D", "no kind 13")]
    [InlineData("00CEFFFFFF7F", "announce")]
    [InlineData("00FF", "announce")]
    [InlineData("00C0C0C0C0C001C1", "c1")]
    [InlineData("00C0C0C0C0C001DDFFFFFF7F", "announce")]
    public void WhatCannotBeTrueIsRefused(string bytes, string reason) =>
        Assert.Contains(reason, Assert.ThrowsAny<FormatException>(() => Bridge.Deserialize<Nest>(Convert.FromHexString(bytes))).Message);

    [Fact]
    public void NeitherRecordsNorArraysNestWithoutEnd()
    {
        var ring = new Nest();
        ring.Inner = [ring];
        Assert.Throws<InvalidOperationException>(() => Bridge.SerializeToBytes(ring));
        Assert.Throws<FormatException>(static () => Bridge.Deserialize<Nest>([.. Enumerable.Range(0, 1_000_000).Select(static i => (byte)(i % 2))]));
        Assert.Throws<FormatException>(static () =>
        {
            var buffer = new ReadBuffer(Enumerable.Repeat((byte)0x91, 1_000_000).ToArray());
            Unpacker.Unpack(ref buffer);
        });
    }

    [Fact]
    public void DamageGivesOnlyFormatErrorsAndTakesLittleMemory()
    {
        var whole = Bridge.SerializeToBytes(new Nest([null, new Nest([new Nest()], [1, null], null, null, null, default, null)], [70_000], [null, new(new(1, 2), 3)],
            new BackEase(EasingMode.EaseOut, 2), Comparison.Less, new(["a", "bc"]), new(DateTimeOffset.UnixEpoch, "root", [new("1", "ab", "url", 5)])));
        Assert.Equal(whole, Bridge.SerializeToBytes(Bridge.Deserialize<Nest>(whole)));
        var random = new Random(1);
        for (var i = 0; i < 100_000; i++)
        {
            var damaged = whole[..(i % 8 == 0 ? random.Next(1, whole.Length) : whole.Length)];
            for (var changes = random.Next(1, 4); changes > 0; changes--)
            {
                damaged[random.Next(damaged.Length)] = (byte)(i % 2 == 0 ? random.Next(256) : random.Next(0xC0, 0xE0));
            }

            var before = GC.GetAllocatedBytesForCurrentThread();
            try
            {
                Bridge.Deserialize<Nest>(damaged);
            }
            catch (FormatException)
            {
                // The exception itself takes a few thousand bytes, and the first of each kind far more.
            }

            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000);
        }
    }

    [Fact]
    public void UntypedValuesComeBackAsListsAndMaps()
    {
        var written = new GeneratedCommon.Perf.Serialization.WriteBuffer(4);
        GeneratedCommon.Perf.Serialization.MessagePackPacker.Pack(ref written, new Dictionary<object, object?> { ["k"] = new object?[] { 1, -200, null, 1.5, DayOfWeek.Monday }, [1] = 2 });
        Assert.StartsWith("82A26B009501", Convert.ToHexString(written.Written));

        var read = new ReadBuffer(written.Written);
        var (key, value) = Assert.Single((IEnumerable<KeyValuePair<string, object?>>)Unpacker.Unpack(ref read)!);
        Assert.Equal("k", key);
        Assert.Equal([1L, (short)-200, null, 1.5, "Monday"], (object?[])value!);
    }

    private static void Check<T>(string bytes, T value)
    {
        Assert.Equal(bytes, Convert.ToHexString(FastBytes.Of((ref f) => f.Write(ref value, default))));
        var parser = new Parser(Convert.FromHexString(bytes));
        T read = default!;
        parser.Read(ref read, default);
        Assert.Equal((value, 0), (read, parser.Remaining));
    }

    private static void Check<T, THook>(string bytes, T value)
        where THook : struct, SRead<T>, SWrite<T>
    {
        var parser = new Parser(Convert.FromHexString(bytes));
        T read = default!;
        Assert.True(parser.Read<T, THook>(ref read, default));
        Assert.All([value, read], each => Assert.Equal(bytes, Convert.ToHexString(FastBytes.Of((ref f) => f.Write<T, THook>(ref each, default)))));
    }

    /// <summary>A value in which nothing is empty.</summary>
    private static object CreateSample(Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsAssignableTo(typeof(IRecordAccessor)))
        {
            var info = (ComplexTypeInfo)TypeRepository.Get(type);
            var record = (IRecordAccessor)info.GetInstance()!;
            Assert.All(info.Fields, field => record.Set(field.Index, CreateSample(field.RawType)));
            return record;
        }

        if (type.IsArray)
        {
            var array = System.Array.CreateInstanceFromArrayType(type, 1);
            array.SetValue(CreateSample(type.GetElementType()!), 0);
            return array;
        }

        return type.GetAliasOrigin() is { } origin ? type.GetConstructor([origin])!.Invoke([CreateSample(origin)])
            : type == typeof(Map<int, int>) ? new Map<int, int> { [1] = 2 }
            : type == typeof(DateTimeOffset) ? MessagePackSerializerFactory.Instance.Deserialize<DateTimeOffset>(MessagePackSerializerFactory.Instance.SerializeToBytes(DateTimeOffset.UnixEpoch))
            : type == typeof(TimeSpan) ? TimeSpan.FromSeconds(2)
            : type.IsEnum ? Enum.ToObject(type, 2)
            : Convert.ChangeType(2, type);
    }
}

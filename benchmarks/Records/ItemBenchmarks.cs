using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Configs;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;

namespace Benchmarks.Records;

/// <summary>Writes and reads 1,000 items with our format and with the package that the format's values come from.</summary>
[MemoryDiagnoser]
[GroupBenchmarksBy(BenchmarkLogicalGroupRule.ByCategory)]
[CategoriesColumn]
public class ItemBenchmarks
{
    private readonly StoredItem[] _items =
    [
        .. Enumerable.Range(0, 1000).Select(i => new StoredItem(i, 1000 + i % 300, i % 20, i % 3 == 0 ? new(i % 5, i % 2 == 0 ? i : null) : null, i % 7 == 0)),
    ];

    private byte[] _ours = [];
    private byte[] _package = [];

    [GlobalSetup]
    public void Setup()
    {
        _ours = WriteOurs();
        _package = WritePackage();
    }

    [Benchmark(Baseline = true, Description = "MessagePack"), BenchmarkCategory("Write")]
    public byte[] WritePackage() => MessagePack.MessagePackSerializer.Serialize(_items);

    [Benchmark(Description = "ours"), BenchmarkCategory("Write")]
    public byte[] WriteOurs() => MessagePackSerializerFactory.Instance.SerializeToBytes(_items);

    [Benchmark(Baseline = true, Description = "MessagePack"), BenchmarkCategory("Read")]
    public StoredItem[] ReadPackage() => MessagePack.MessagePackSerializer.Deserialize<StoredItem[]>(_package);

    [Benchmark(Description = "ours"), BenchmarkCategory("Read")]
    public StoredItem[]? ReadOurs() => MessagePackSerializerFactory.Instance.Deserialize<StoredItem[]>(_ours);
}

using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Configs;
using Benchmarks.Records.Perf;
using GeneratedCommon.Perf.Serialization;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;

namespace Benchmarks.Records;

/// <summary>Writes and reads 1,000 items with our two formats and with the package that their values come from.</summary>
[MemoryDiagnoser]
[GroupBenchmarksBy(BenchmarkLogicalGroupRule.ByCategory)]
[CategoriesColumn]
public class ItemBenchmarks
{
    private StoredItem[] _items =
    [
        .. Enumerable.Range(0, 1000).Select(i => new StoredItem(i, 1000 + i % 300, i % 20, i % 3 == 0 ? new(i % 5, i % 2 == 0 ? i : null) : null, i % 7 == 0)),
    ];

    private byte[] _ours = [];
    private byte[] _fast = [];
    private byte[] _package = [];

    [GlobalSetup]
    public void Setup()
    {
        _ours = WriteOurs();
        _fast = WriteFast();
        _package = WritePackage();
    }

    [Benchmark(Baseline = true, Description = "MessagePack"), BenchmarkCategory("Write")]
    public byte[] WritePackage() => MessagePack.MessagePackSerializer.Serialize(_items);

    [Benchmark(Description = "ours"), BenchmarkCategory("Write")]
    public byte[] WriteOurs() => MessagePackSerializerFactory.Instance.SerializeToBytes(_items);

    [Benchmark(Description = "fast"), BenchmarkCategory("Write")]
    public byte[] WriteFast()
    {
        var formatter = new Formatter(1024);
        formatter.Write(ref _items, Indexes.Empty);
        using var written = formatter.GetMemory();
        return written.Memory.ToArray();
    }

    [Benchmark(Baseline = true, Description = "MessagePack"), BenchmarkCategory("Read")]
    public StoredItem[] ReadPackage() => MessagePack.MessagePackSerializer.Deserialize<StoredItem[]>(_package);

    [Benchmark(Description = "ours"), BenchmarkCategory("Read")]
    public StoredItem[]? ReadOurs() => MessagePackSerializerFactory.Instance.Deserialize<StoredItem[]>(_ours);

    [Benchmark(Description = "fast"), BenchmarkCategory("Read")]
    public StoredItem[] ReadFast()
    {
        var parser = new Parser(_fast);
        StoredItem[] items = [];
        parser.Read(ref items, Indexes.Empty);
        return items;
    }
}

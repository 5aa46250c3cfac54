using System.Buffers;
using GeneratedCommon.Collections;

namespace PvCommon.Tests.Base.Collections;

public class ResizableArrayTests
{
    [Fact]
    public void ABufferGrowsTwofoldOrToWhatIsAskedFor()
    {
        var buffer = new ResizableArray(0);
        var capacities = new List<int>();
        for (byte i = 0; i < 5; i++)
        {
            buffer.Add(i);
            capacities.Add(buffer.Capacity);
        }

        Assert.Equal([1, 2, 4, 4, 8], capacities);

        buffer.Reserve(3);
        Assert.Equal(8, buffer.Capacity);
        buffer.Reserve(4);
        Assert.Equal(16, buffer.Capacity);
        buffer.Reserve(100);
        Assert.Equal(105, buffer.Capacity);
        Assert.Equal<byte>([0, 1, 2, 3, 4], buffer.Full.ToArray());
    }

    [Fact]
    public void RunsOfBytesAreAppendedInEveryForm()
    {
        var buffer = new ResizableArray(2);
        byte[] bytes = [1, 2, 3, 4];
        buffer.AddAll(bytes);
        buffer.AddAll(bytes, 1, 2);
        buffer.AddAll(new ArraySegment<byte>(bytes, 3, 1));
        buffer.AddAll(new List<byte> { 9 });
        buffer.Extend(1);
        buffer[buffer.Count - 1] = 10;

        Assert.Equal<byte>([1, 2, 3, 4, 2, 3, 4, 9, 10], buffer.Full.ToArray());
        Assert.Equal(buffer.Capacity - 9, buffer.Free.Count);

        buffer.Clear();
        Assert.Equal(0, buffer.Full.Count);
        Assert.Equal(1, buffer.Items[0]);
    }

    [Fact]
    public void RemovalKeepsTheOrderAndResetsVacatedSlots()
    {
        ResizableArray<string?> Create() => new(["a", "x", null, "b", "x", "x"], 6);

        AssertItems(Create(), x => x.RemoveAll("x"), "a", null, "b");
        AssertItems(Create(), x => x.RemoveAll("X", StringComparer.OrdinalIgnoreCase), "a", null, "b");
        AssertItems(Create(), x => x.Remove("x"), "a", null, "b", "x", "x");
        AssertItems(Create(), x => x.Remove("missing"), "a", "x", null, "b", "x", "x");
        AssertItems(Create(), x => x.RemoveAllNull(), "a", "x", "b", "x", "x");
        AssertItems(Create(), x => x.RemoveAt(0), "x", null, "b", "x", "x");
        AssertItems(Create(), x => x.RemoveLast(), "a", "x", null, "b", "x");
        AssertItems(Create(), x => x.Clear());
        AssertItems(new(1), x => x.RemoveLast());

        static void AssertItems(ResizableArray<string?> array, Action<ResizableArray<string?>> remove, params string?[] expected)
        {
            remove(array);
            Assert.Equal(expected, array);
            Assert.All(array.Free, Assert.Null);
        }
    }

    [Fact]
    public void RentedArraysGoBackOnce()
    {
        var pool = new CountingPool();
        var buffer = new PooledResizableArray(16, pool);
        buffer.AddAll(new byte[10]);
        buffer.Reserve(100);
        Assert.Equal([16, 116], pool.Rented);
        Assert.Equal(1, pool.Returned);

        var memory = buffer.GetMemory();
        buffer.Dispose();
        Assert.Equal(1, pool.Returned);
        Assert.Equal(10, memory.Memory.Length);

        memory.Dispose();
        memory.Dispose();
        Assert.Equal(2, pool.Returned);
        Assert.True(memory.Memory.IsEmpty);

        var disposedTwice = new PooledResizableArray(1, pool);
        disposedTwice.Dispose();
        disposedTwice.Dispose();
        Assert.Equal(3, pool.Returned);
    }

    private sealed class CountingPool : ArrayPool<byte>
    {
        public List<int> Rented { get; } = [];

        public int Returned { get; private set; }

        public override byte[] Rent(int minimumLength)
        {
            Rented.Add(minimumLength);
            return new byte[minimumLength];
        }

        public override void Return(byte[] array, bool clearArray = false) => Returned++;
    }
}

using System.Buffers;

namespace GeneratedCommon.Collections;

/// <summary>Bytes in an array that goes back to its pool, if it has one, when its owner is done with it.</summary>
public sealed class PoolMemory(byte[] array, int count, ArrayPool<byte>? pool) : IDisposable
{
    private byte[]? _array = array;

    public PoolMemory(byte[] array, int count)
        : this(array, count, null)
    {
    }

    public PoolMemory(byte[] array)
        : this(array, array.Length)
    {
    }

    /// <summary>True after disposal.</summary>
    public bool IsNull => _array is null;

    /// <summary>The valid bytes; none after disposal.</summary>
    public Memory<byte> Memory => _array.AsMemory(0, IsNull ? 0 : count);

    public void Dispose()
    {
        if (_array is { Length: > 0 } rented)
        {
            pool?.Return(rented);
        }

        _array = null;
    }
}

namespace GeneratedCommon.Text;

/// <summary>Finds a stored key by a piece of the input.</summary>
public readonly struct FarmHashAsymmetricEqualityComparer : IAsymmetricEqualityComparer<byte[], ArraySegment<byte>>
{
    public bool Equals(byte[] x, ArraySegment<byte> y) => x.AsSpan().SequenceEqual(y);

    public int GetHashCode1(byte[] x) => FarmHash.GetHashCode(x);

    public int GetHashCode2(ArraySegment<byte> y) => FarmHash.GetHashCode(y);
}

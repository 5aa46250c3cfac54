namespace GeneratedCommon.Text;

public readonly struct FarmHashEqualityComparer : IEqualityComparer<byte[]>
{
    public bool Equals(byte[]? x, byte[]? y) => x.AsSpan().SequenceEqual(y);

    public int GetHashCode(byte[] data) => FarmHash.GetHashCode(data);
}

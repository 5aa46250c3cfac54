using GeneratedCommon.Collections;

namespace GeneratedCommon.Text;

/// <summary>Finds a stored key by its text.</summary>
public readonly struct FarmHashStringEqualityComparer : IAsymmetricEqualityComparer<byte[], string>
{
    public bool Equals(byte[] x, string y) => x.SequenceEqual(y);

    public int GetHashCode1(byte[] x) => FarmHash.GetHashCode(x);

    public int GetHashCode2(string y) => FarmHash.GetHashCode(y);
}

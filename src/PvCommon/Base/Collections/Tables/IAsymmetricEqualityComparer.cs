namespace GeneratedCommon;

/// <summary>
/// Finds a stored key by an equivalent one of another type. Equivalent keys must have the hash that the table's own
/// comparer gives the stored key.
/// </summary>
public interface IAsymmetricEqualityComparer<in T1, in T2>
{
    bool Equals(T1 x, T2 y);

    int GetHashCode1(T1 x);

    int GetHashCode2(T2 y);
}

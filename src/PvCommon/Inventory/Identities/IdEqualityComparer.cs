namespace PvCommon.Inventories;

/// <summary>Compares keys as they compare themselves, as a type parameter that needs no virtual calls.</summary>
public readonly struct IdEqualityComparer : IEqualityComparer<Identity>
{
    public bool Equals(Identity x, Identity y) => x.Equals(y);

    public int GetHashCode(Identity id) => id.GetHashCode();
}

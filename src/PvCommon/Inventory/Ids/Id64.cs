using PvCommon.Inventories;

namespace GeneratedCommon.CommonTypes;

/// <summary>An id of 64 bits. As a key it never equals one of 32.</summary>
[Alias<long>(Key = true), Fast]
public partial struct Id64<TAssociated>
{
    public static Id64<TAssociated> operator +(Id64<TAssociated> id, long n) => new(id.Value + n);

    public static Id64<TAssociated> operator -(Id64<TAssociated> id, long n) => new(id.Value - n);

    public static Id64<TAssociated> operator ++(Id64<TAssociated> id) => id + 1;

    public static Id64<TAssociated> operator --(Id64<TAssociated> id) => id - 1;

    public readonly Identity ToIdentity() => new(Value);

    public override readonly string ToString() => $"{Value}";
}

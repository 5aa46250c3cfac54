using PvCommon.Inventories;

namespace GeneratedCommon.CommonTypes;

/// <summary>Names one record of a type, so that it can't be taken for the id of another type.</summary>
[Alias<int>(Key = true), Fast]
public partial struct Id<TAssociated>
{
    public static Id<TAssociated> operator +(Id<TAssociated> id, int n) => new(id.Value + n);

    public static Id<TAssociated> operator -(Id<TAssociated> id, int n) => new(id.Value - n);

    public static Id<TAssociated> operator ++(Id<TAssociated> id) => id + 1;

    public static Id<TAssociated> operator --(Id<TAssociated> id) => id - 1;

    public readonly Identity ToIdentity() => new(Value);

    public override readonly string ToString() => $"{Value}";
}

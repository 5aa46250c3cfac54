namespace PvCommon.Inventories;

/// <summary>Orders keys that are all of one kind.</summary>
public static class IdComparer
{
    public static readonly IComparer<Identity> IntComparer = new Comparer<int>();
    public static readonly IComparer<Identity> LongComparer = new Comparer<long>();
    public static readonly IComparer<Identity> StringComparer = new Comparer<string>();

    /// <exception cref="InvalidCastException">A key is of another kind.</exception>
    public readonly struct Comparer<TValue> : IComparer<Identity>
        where TValue : IComparable<TValue>
    {
        public int Compare(Identity x, Identity y) => ((TValue)x.Value!).CompareTo((TValue)y.Value!);
    }
}

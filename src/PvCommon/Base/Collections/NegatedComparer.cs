namespace GeneratedCommon;

/// <summary>Reverses another order.</summary>
public readonly struct NegatedComparer<T, TComparer> : IComparer<T>
    where T : IComparable<T>
    where TComparer : struct, IComparer<T>
{
    // Swapped rather than negated: the smallest number has no negative.
    public int Compare(T? x, T? y) => default(TComparer).Compare(y, x);
}

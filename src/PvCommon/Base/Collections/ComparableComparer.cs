namespace GeneratedCommon;

/// <summary>The natural order, as a type parameter that needs no virtual calls.</summary>
public readonly struct ComparableComparer<T> : IComparer<T>
    where T : IComparable<T>
{
    public int Compare(T? x, T? y) => x!.CompareTo(y);
}

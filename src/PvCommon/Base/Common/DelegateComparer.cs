namespace PvCommon;

/// <summary>Orders by a function.</summary>
public sealed class DelegateComparer<T>(Func<T?, T?, int> comparer) : IComparer<T>
{
    public int Compare(T? x, T? y) => comparer(x, y);
}

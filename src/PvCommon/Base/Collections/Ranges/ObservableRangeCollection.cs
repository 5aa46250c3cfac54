/*
 * Skips SkipCount items of the source and shows at most TakeCount after them. For 1 to 5, skipping
 * 1 and taking 2 shows 2 and 3.
 */
namespace PvCommon.Collections;

/// <summary>A window on a source.</summary>
public sealed class ObservableRangeCollection<T> : ObservableRange<T>
{
    /// <summary>
    /// Shows nothing until both Source and TakeCount are set.
    /// </summary>
    public ObservableRangeCollection()
    {
    }

    /// <summary>As large as the source is now.</summary>
    public ObservableRangeCollection(IEnumerable<T> source)
        : this(source, 0, source.Count())
    {
    }

    public ObservableRangeCollection(IEnumerable<T>? source, int skipCount, int takeCount) =>
        (SkipCount, TakeCount, Source) = (skipCount, takeCount, source);

    public int SkipCount
    {
        get;
        set
        {
            field = value;
            Notify();
        }
    }

    /// <summary>
    /// Skipping past the end gives an empty window, not an error.
    /// </summary>
    protected override IEnumerable<T> Items => Source?.Skip(SkipCount).Take(TakeCount) ?? [];
}

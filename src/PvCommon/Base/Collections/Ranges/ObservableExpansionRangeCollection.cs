namespace PvCommon.Collections;

/// <summary>The first items of a source, walked from the last of them to the first.</summary>
public sealed class ObservableExpansionRangeCollection<T> : ObservableRange<T>
{
    public ObservableExpansionRangeCollection(IEnumerable<T>? source = null, int takeCount = 0) => (TakeCount, Source) = (takeCount, source);

    /// <summary>How long the whole source was at the last change.</summary>
    public int SourceLength { get; private set; }

    protected override IEnumerable<T> Items => Source?.Take(TakeCount) ?? [];

    public override IEnumerator<T> GetEnumerator() => Items.Reverse().GetEnumerator();

    protected override void Notify()
    {
        SourceLength = Source?.Count() ?? 0;
        base.Notify();
    }
}

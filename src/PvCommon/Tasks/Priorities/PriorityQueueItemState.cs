namespace GeneratedCommon.Collections;

/// <summary>What a queue notes on its element.</summary>
public struct PriorityQueueItemState<TPriority>
{
    public TPriority Priority { get; internal set; }

    /// <summary>The slot in the heap; -1 after the element has left.</summary>
    public int Index { get; internal set; }
}

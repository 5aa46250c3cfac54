namespace GeneratedCommon.Collections;

/// <summary>An element that carries its own place, and so can be in one queue at a time, once.</summary>
public interface IPriorityQueueItem<TPriority>
{
    ref PriorityQueueItemState<TPriority> State { get; }
}

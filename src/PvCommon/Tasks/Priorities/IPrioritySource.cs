/*
 * Elements that work out their own priority when asked for it.
 */
namespace GeneratedCommon.Collections;

public interface IPrioritySource<TPriority> : IPriorityQueueItem<TPriority>
{
    TPriority GetPriority();
}

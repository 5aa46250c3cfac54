/*
 * Reads the priority from the item at the moment of the call; a later change counts only after
 * another Update.
 */
namespace GeneratedCommon.Collections;

public static class PriorityQueueExtensions
{
    public static void Enqueue<T, TPriority>(this IPriorityQueue<T, TPriority> queue, T item)
        where T : IPrioritySource<TPriority> => queue.Enqueue(item.GetPriority(), item);

    public static void Update<T, TPriority>(this IPriorityQueue<T, TPriority> queue, T item)
        where T : IPrioritySource<TPriority> => queue.Update(item.GetPriority(), item);
}

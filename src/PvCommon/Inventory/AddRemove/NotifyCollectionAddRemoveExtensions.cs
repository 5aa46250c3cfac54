/*
 * Wraps a collection's change event as an observable; nothing is attached until Subscribe is
 * called.
 */
namespace GeneratedCommon.Data;

public static class NotifyCollectionAddRemoveExtensions
{
    public static ItemChangedObservable<TValue> GetItemChanged<TValue>(this INotifyCollectionAddRemove<TValue> source) => new(source);
}

/*
 * Builds binders that mirror items into a sorted list, in two kinds. Both private classes take
 * their list handling from the abstract generic base; the disposing kind differs only in
 * overriding OnLeaving, which the base calls before it removes an entry or replaces it by another
 * object.
 */
using System.Runtime.CompilerServices;
using PvCommon.Inventories;

namespace PvCommon.ComponentModel.Inventories;

public static class ObservableBinder
{
    /// <summary>
    /// The priority settles calls whose source and target types are the same, since both overloads
    /// fit them. Naming both type arguments in the body picks the other overload; inferred ones
    /// would lead back here without end.
    /// </summary>
    [OverloadResolutionPriority(1)]
    public static ObservableBinder<TSource, TSource> Create<TSource>(ISelector<TSource, TSource> selector, int? max = null, bool removeFirst = false)
        where TSource : IIdentifiable => Create<TSource, TSource>(selector, max, removeFirst);

    public static ObservableBinder<TSource, TTarget> Create<TSource, TTarget>(
        ISelector<TSource, TTarget> selector, int? max = null, bool removeFirst = false)
        where TSource : IIdentifiable => new ObservableBinderWithoutDispose<TSource, TTarget>(selector, max, removeFirst);

    /// <summary>A binder that disposes of every entry that leaves the list.</summary>
    public static ObservableBinder<TSource, TTarget> CreateWithDispose<TSource, TTarget>(
        ISelector<TSource, TTarget> selector, int? max = null, bool removeFirst = false)
        where TSource : IIdentifiable
        where TTarget : IDisposable => new ObservableBinderWithDispose<TSource, TTarget>(selector, max, removeFirst);

    private sealed class ObservableBinderWithoutDispose<TSource, TTarget>(ISelector<TSource, TTarget> selector, int? max, bool removeFirst)
        : ObservableBinder<TSource, TTarget>(selector, max, removeFirst);

    private sealed class ObservableBinderWithDispose<TSource, TTarget>(ISelector<TSource, TTarget> selector, int? max, bool removeFirst)
        : ObservableBinder<TSource, TTarget>(selector, max, removeFirst)
        where TTarget : IDisposable
    {
        /// <summary>
        /// A selector may have made a null entry.
        /// </summary>
        protected override void OnLeaving(TTarget entry) => entry?.Dispose();
    }
}

using PvCommon.Inventories;

namespace PvCommon.ComponentModel.Inventories;

/// <summary>Makes the entry of an item. It may refresh and return the item's present entry, if there is one.</summary>
public delegate TTarget SelectorFunc<in TSource, TTarget>(TSource source, TTarget? oldInstance);

public delegate TOrder SourceToOrderFunc<in TSource, out TOrder>(TSource source);

public delegate TOrder TargetToOrderFunc<in TTarget, out TOrder>(TTarget source);

/// <summary>Tells a binder how items become a list's entries. An entry belongs to the item that compares equal to it.</summary>
public interface ISelector<TSource, TTarget>
{
    IComparer<TSource> Comparer { get; }

    int Compare(TSource newElement, TTarget existingElement);

    int Compare(Identity id, TTarget existingElement);

    /// <inheritdoc cref="SelectorFunc{TSource, TTarget}"/>
    TTarget Select(TSource source, TTarget? oldInstance);
}

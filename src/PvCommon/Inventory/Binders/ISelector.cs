using PvCommon.Inventories;

namespace PvCommon.ComponentModel.Inventories;

/// <summary>Tells a binder how items become a list's entries. An entry belongs to the item that compares equal to it.</summary>
public interface ISelector<TSource, TTarget>
{
    IComparer<TSource> Comparer { get; }

    int Compare(TSource newElement, TTarget existingElement);

    int Compare(Identity id, TTarget existingElement);

    /// <inheritdoc cref="SelectorFunc{TSource, TTarget}"/>
    TTarget Select(TSource source, TTarget? oldInstance);
}

namespace PvCommon.Inventories;

/// <summary>Which items may enter a top list, and how they rank: the smaller first. The list is given its size by itself.</summary>
public sealed record LimitOption<T>(int MaxCount, IComparer<T> Comparer, Func<T, bool> Predicator)
    where T : IIdentifiable;

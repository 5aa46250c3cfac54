namespace PvCommon.Inventories;

/// <summary>One value that tells when it changes.</summary>
public interface INotifyItemChangedItem<T> : INotifyItemChanged<T>
{
    T? Item { get; }
}

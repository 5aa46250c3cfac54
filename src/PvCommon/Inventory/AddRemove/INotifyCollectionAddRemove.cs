namespace GeneratedCommon.Data;

/// <summary>Tells of every value that comes or goes; the start and end of a bulk update carry the default value.</summary>
public interface INotifyCollectionAddRemove<TValue>
{
    event Action<ChangeType, TValue?> ItemChanged;

    IEnumerable<TValue> Values { get; }
}

using System.Collections.ObjectModel;
using PvCommon.Inventories;

namespace PvCommon.ComponentModel;

public static class IdentityNotifyChangedExtensions
{
    /// <summary>Signals when other items came in or their order changed, but not when an item got a new state.</summary>
    public static IObservable<Null?> IdentityChanged<T>(this ObservableCollection<T> items)
        where T : IIdentifiable
    {
        var known = GetIds();
        return items.CollectionChangedAsObservable()
            .Where(_ =>
            {
                var ids = GetIds();
                if (ids.AsSpan().SequenceEqual(known))
                {
                    return false;
                }

                known = ids;
                return true;
            })
            .Select(static _ => default(Null));

        Identity[] GetIds() => [.. items.Select(static item => item.Id)];
    }
}

/*
 * Attaches one handler to every source in an array and returns a subscription that detaches it
 * from the same array. The handler can tell the sources apart only by the sender.
 */
using System.ComponentModel;

namespace GeneratedCommon.Data;

/// <summary>Several sources heard by one handler.</summary>
public readonly struct ParallelPropertyChangedObservable(INotifyPropertyChanged[] sources)
{
    public ParallelSubscription Subscribe(PropertyChangedEventHandler handler)
    {
        foreach (var source in sources)
        {
            source.PropertyChanged += handler;
        }

        return new ParallelSubscription(sources, handler);
    }

    public readonly struct ParallelSubscription(INotifyPropertyChanged[] sources, PropertyChangedEventHandler handler) : IDisposable
    {
        public void Dispose()
        {
            // A default ParallelSubscription has null sources; the fallback makes disposing it do
            // nothing.
            foreach (var source in sources ?? [])
            {
                source.PropertyChanged -= handler;
            }
        }
    }
}

using GeneratedCommon.Common;

namespace GeneratedCommon.Repository;

/// <summary>What an applied difference has to tell the observers of its property; disposing tells it.</summary>
public readonly struct SyncNotification(string propertyName, ActionDisposable[] disposables) : IDisposable
{
    public string PropertyName { get; } = propertyName;

    public void Dispose()
    {
        foreach (var disposable in disposables)
        {
            disposable.Dispose();
        }
    }
}

using GeneratedCommon.ApplicationModel;

namespace PvCommon.Tests.Frame;

/// <summary>Collects what is reported while a test runs.</summary>
internal sealed class UnhandledExceptions : List<Exception>, IDisposable
{
    private readonly IDisposable _subscription;

    public UnhandledExceptions() => _subscription = Application.Current.UnhandledException.Subscribe(Add);

    public void Dispose() => _subscription.Dispose();
}

using System.Reactive.Subjects;
using PvCommon;

namespace GeneratedCommon.ApplicationModel;

/// <summary>The process-wide place for failures that nobody awaits, and for the main thread's context.</summary>
public sealed class Application
{
    private readonly Subject<Exception> _unhandledException = new();

    private Application() => UnhandledException = LastingStream.Create<Exception>(_unhandledException.Subscribe);

    public static Application Current { get; } = new();

    /// <summary>Delivers each report synchronously, on the reporter's thread, in subscription order.</summary>
    public IObservable<Exception> UnhandledException { get; }

    /// <summary>The main thread's context; null until it has been installed.</summary>
    public SynchronizationContext? SynchronizationContext { get; private set; }

    public void ReportUnhandledException(Exception exception) => _unhandledException.OnNext(exception);

    /// <summary>Runs the action. A failure is reported and goes no further; a cancellation concerns nobody.</summary>
    public void Invoke(Action action) => Invoke(static action => ((Action)action!)(), action);

    /// <inheritdoc cref="Invoke(Action)"/>
    public void Invoke(SendOrPostCallback callback, object? state)
    {
        try
        {
            callback(state);
        }
        catch (OperationCanceledException)
        {
            // Whoever cancelled the work knows.
        }
        catch (Exception exception)
        {
            ReportUnhandledException(exception);
        }
    }

    public void SetSynchronizationContext(SynchronizationContext? synchronizationContext) =>
        SynchronizationContext = synchronizationContext;
}

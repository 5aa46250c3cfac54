/*
 * Records the lifecycle hooks of a view as strings in Calls, in the order in which they run.
 * Synchronous hooks go straight to Call; asynchronous ones go through CallAsync, which first
 * awaits the task that Waits has for them. Call then throws if the hook is the one named in
 * Broken, so a test can steer delay and failure from outside.
 */
using System.ComponentModel;
using System.Reactive.Disposables;
using PvCommon.UI.Controls;

namespace PvCommon.Tests.Ui;

/// <summary>Writes down what happens to it, and fails where a test wants it to.</summary>
internal sealed class TestView : CommonView
{
    public List<string> Calls { get; } = [];

    /// <summary>The hook that fails.</summary>
    public string? Broken { get; set; }

    /// <summary>What each asynchronous hook waits for.</summary>
    public Dictionary<string, Task> Waits { get; } = [];

    public CancellationToken DataContextToken { get; private set; }

    /// <summary>
    /// Hides the protected member of the base class, so that tests reach the very same collection.
    /// </summary>
    public new CompositeDisposable Disposables => base.Disposables;

    public new CompositeDisposable DataContextDisposables => base.DataContextDisposables;

    /// <summary>
    /// DataContext still has the old value here, so going from a to b reads "SetData a&gt;b".
    /// </summary>
    protected override void SetData(object? data) => Call(nameof(SetData), $"{Name(DataContext)}>{Name(data)}");

    protected override void SourcePropertyChanged(object? sender, PropertyChangedEventArgs e)
    {
        Call(nameof(SourcePropertyChanged), $"{e.PropertyName}@{Environment.CurrentManagedThreadId}");
        base.SourcePropertyChanged(sender, e);
    }

    protected override void AwakeInternal() => Call(nameof(AwakeInternal));

    protected override void StartInternal() => Call(nameof(StartInternal));

    protected override void OnInitialized(CancellationToken ct) => Call(nameof(OnInitialized));

    protected override void OnDestroyInternal() => Call(nameof(OnDestroyInternal));

    protected override Task AwakeAsync(CancellationToken ct) => CallAsync(nameof(AwakeAsync));

    protected override Task StartAsync(CancellationToken ct) => CallAsync(nameof(StartAsync));

    protected override Task OnDestroyAsync() => CallAsync(nameof(OnDestroyAsync));

    protected override Task OnDataContextChangedAsync(CancellationToken ct)
    {
        DataContextToken = ct;
        return CallAsync(nameof(OnDataContextChangedAsync));
    }

    private static new string Name(object? data) => (data as Model)?.Text ?? "none";

    /// <summary>
    /// A hook is written down when its wait is over, not when it starts. Without an entry in Waits
    /// it runs through at once. A failure ends up in the returned task instead of being thrown at
    /// the caller.
    /// </summary>
    private async Task CallAsync(string hook)
    {
        await Waits.GetValueOrDefault(hook, Task.CompletedTask);
        Call(hook);
    }

    private void Call(string hook, string? detail = null)
    {
        // Comes before the throw, so a failing hook is in the list as well.
        Calls.Add(detail is null ? hook : $"{hook} {detail}");
        if (hook == Broken)
        {
            throw new InvalidOperationException(hook);
        }
    }
}

using System.Collections;
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Tasks;
using PvCommon.ComponentModel;
using Quarn;
using SystemAsync;

namespace PvCommon.UI.Controls;

/// <summary>
/// An element that may take its time to get ready. Until then its data context waits, and so does everyone who awaits
/// <see cref="InitializedTask"/>.
/// </summary>
public abstract class AsyncFrameworkElement : FrameworkElement
{
    private readonly CancellationTokenSource _cancelOnDestroy = new();
    private readonly TaskCompletionSource _initialized = new();
    private readonly AsyncHandlerList<object?> _dataContextChangedAsync = new();
    private CancellationTokenSource? _cancelOnDataContextChanged;
    private Task _creation = Task.CompletedTask;
    private object? _requestedDataContext;
    private bool _isInitialized;

    /// <summary>Of several data contexts given to an element before it is ready, only the last one is shown.</summary>
    public override object? DataContext
    {
        get => base.DataContext;
        set
        {
            _requestedDataContext = value;
            if (_isInitialized)
            {
                ApplyDataContext();
            }
        }
    }

    /// <summary>Ends when the element is ready, failed to get ready, or was destroyed before.</summary>
    public Task InitializedTask => _initialized.Task;

    /// <summary>Awaited by <see cref="SetDataContextAsync"/>.</summary>
    public IAsyncEvent<object?> DataContextChangedAsync => _dataContextChangedAsync;

    public CancellationToken CancelOnDestroy => _cancelOnDestroy.Token;

    /// <summary>Destroys an object or a component; from another thread it only reports the mistake.</summary>
    public static void Destroy(EngineObject target)
    {
        if (!World.Current.IsMainThread)
        {
            ReportForeignThread(target);
        }
        else if (target is QuarnObject node)
        {
            node.Destroy();
        }
        else if (target is QuarnBehaviour component)
        {
            component.Destroy();
        }
    }

    /// <summary>Shows an object once both sides are ready, and ends when the view has fully taken it in.</summary>
    public async Task SetDataContextAsync(object? dataContext, CancellationToken ct)
    {
        if (dataContext is IAsyncInitializable model)
        {
            await model.InitializeAsync(CancelOnDestroy);
        }

        await InitializedTask;
        ct.ThrowIfCancellationRequested();
        DataContext = dataContext;
        await _dataContextChangedAsync.InvokeAsync(this, dataContext);
        ct.ThrowIfCancellationRequested();
        CancelOnDestroy.ThrowIfCancellationRequested();
        _cancelOnDataContextChanged?.CancelAndDispose();
        _cancelOnDataContextChanged = CancellationTokenSource.CreateLinkedTokenSource(CancelOnUnsubscribed);
        await OnDataContextChangedAsync(_cancelOnDataContextChanged.Token);
    }

    /// <summary>Reports the task's failure, if it fails.</summary>
    protected static void FireAndForget(Task? task) => task.FireAndForget();

    /// <summary>Runs the routine, even beyond this element's end, and reports its failure.</summary>
    protected static void FireAndForget(IEnumerator? routine)
    {
        if (routine is not null)
        {
            FireAndForget(TaskHelper.StartCoroutine(routine));
        }
    }

    /// <summary>Runs for a data context that came through <see cref="SetDataContextAsync"/>, until the next one comes.</summary>
    protected virtual Task OnDataContextChangedAsync(CancellationToken ct) => Task.CompletedTask;

    /// <summary>The element is ready; its data context comes next.</summary>
    protected virtual void OnInitialized(CancellationToken ct)
    {
    }

    protected virtual Task AwakeAsync(CancellationToken ct) => Task.CompletedTask;

    /// <summary>What has to end before the element lets go of its subscriptions and its data context.</summary>
    protected virtual Task OnDestroyAsync() => Task.CompletedTask;

    /// <summary>Begins at the first frame, even while <see cref="AwakeAsync"/> is still running.</summary>
    protected virtual Task StartAsync(CancellationToken ct) => Task.CompletedTask;

    protected virtual Task OnEnableAsync(CancellationToken ct) => Task.CompletedTask;

    protected virtual Task OnDisableAsync(CancellationToken ct) => Task.CompletedTask;

    protected override void Awake()
    {
        base.Awake();
        _creation = CreateAsync();
        FireAndForget(_creation);
    }

    protected override void Start()
    {
        base.Start();
        FireAndForget(InitializeAsync());
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Invoke(() => FireAndForget(OnEnableAsync(CancelOnDestroy)));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Invoke(() => FireAndForget(OnDisableAsync(CancelOnDestroy)));
    }

    protected override void OnDestroy() => FireAndForget(TearDownAsync());

    private static void ReportForeignThread(EngineObject target)
    {
        var thread = Environment.CurrentManagedThreadId;
        var stackTrace = Environment.StackTrace;
        (SynchronizationContext.Current ?? Application.Current.SynchronizationContext).PostIfNotCurrent(() =>
        {
            var name = World.Current.IsMainThread ? target.ToString() : "(name unavailable)";
            System.Diagnostics.Trace.Write(
                $"error: Destroy is called from a non-main thread {thread}, {name}: {target.GetType().Name}\n{stackTrace}\n");
        });
    }

    private async Task CreateAsync()
    {
        try
        {
            await AwakeAsync(CancelOnDestroy);
        }
        catch (Exception exception)
        {
            EndInitialization(exception);
            throw;
        }
    }

    private async Task InitializeAsync()
    {
        try
        {
            await StartAsync(CancelOnDestroy);
            await _creation.NoThrow();
            CancelOnDestroy.ThrowIfCancellationRequested();
            if (!_creation.IsCompletedSuccessfully)
            {
                return;
            }

            OnInitialized(CancelOnDestroy);
        }
        catch (Exception exception)
        {
            EndInitialization(exception);
            throw;
        }

        _isInitialized = true;
        Invoke(ApplyDataContext);
        _initialized.TrySetResult();
    }

    /// <summary>Whoever waits for this element learns that it will never be ready.</summary>
    private void EndInitialization(Exception exception)
    {
        if (exception is OperationCanceledException)
        {
            _initialized.TrySetCanceled();
        }
        else if (_initialized.TrySetException(exception))
        {
            // It is reported anyway, so it counts as seen when nobody waits.
            _ = _initialized.Task.Exception;
        }
    }

    private void ApplyDataContext()
    {
        if (!ReferenceEquals(_requestedDataContext, base.DataContext))
        {
            ChangeDataContext(_requestedDataContext);
        }
    }

    private async Task TearDownAsync()
    {
        _initialized.TrySetCanceled();
        Invoke(_cancelOnDestroy.Cancel);
        try
        {
            if (HasAwoken)
            {
                await OnDestroyAsync();
            }
        }
        finally
        {
            base.OnDestroy();
            _cancelOnDataContextChanged?.Dispose();
        }
    }
}

using System.ComponentModel;
using System.Reactive.Disposables;
using System.Reactive.Subjects;
using System.Runtime.CompilerServices;
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Common;
using PvCommon.ComponentModel;
using PvCommon.Timer;
using SystemAsync;

namespace PvCommon.UI.Controls;

/// <summary>Shows one object at a time, its data context, and hears of that object's changes on the main thread.</summary>
public partial class BindingTarget : TypedQuarnBehaviour, IBindingTarget
{
    private readonly Subject<object?> _dataContextChanged = new();
    private readonly Subject<EventPattern<PropertyChangedEventArgs>> _sourcePropertyChanged = new();
    private Lifetime _dataContextLifetime = new();
    private object? _dataContext;
    private object? _attached;
    private volatile bool _isTornDown;

    public virtual object? DataContext
    {
        get => _dataContext;
        set
        {
            if (!ReferenceEquals(value, _dataContext))
            {
                ChangeDataContext(value);
            }
        }
    }

    public IObservable<object?> DataContextChanged => _dataContextChanged;

    /// <summary>The property changes of the data context.</summary>
    public IObservable<EventPattern<PropertyChangedEventArgs>> SourcePropertyChangedEvent => _sourcePropertyChanged;

    /// <summary>Cancelled when the data context is replaced or this view is destroyed.</summary>
    public CancellationToken CancelOnUnsubscribed => _dataContextLifetime.Token;

    /// <summary>What ends with the data context.</summary>
    protected CompositeDisposable DataContextDisposables => _dataContextLifetime.Disposables;

    /// <summary>Where the data context's changes are handled; null until the view has started.</summary>
    protected SynchronizationContext? SynchronizationContext { get; set; }

    private protected bool IsTornDown => _isTornDown;

    protected void AddIntervalUpdateForDataContext(Action update, TimeSpan interval, bool isUpdatingFirst = true) =>
        IntervalUpdater.Start(update, interval, isUpdatingFirst: isUpdatingFirst).AddTo(DataContextDisposables);

    /// <summary>Shows the new data context. <see cref="DataContext"/> still is the former one.</summary>
    protected virtual void SetData(object? data)
    {
    }

    /// <summary>Tells the subscribers of the new data context.</summary>
    protected virtual void OnDataContextChanged()
    {
        try
        {
            _dataContextChanged.OnNext(DataContext);
        }
        catch (Exception exception)
        {
            ReportError(exception);
            throw;
        }
    }

    /// <summary>A list or a content control is about to give this view another data context.</summary>
    protected internal virtual void OnDataContextChanging()
    {
    }

    /// <summary>A property of this view changed.</summary>
    protected virtual void OnPropertyChanged(object? sender, PropertyChangedEventArgs e)
    {
    }

    protected void OnPropertyChanged(string? propertyName) => OnPropertyChanged(this, new PropertyChangedEventArgs(propertyName));

    /// <summary>A property of the data context changed.</summary>
    protected virtual void SourcePropertyChanged(object? sender, PropertyChangedEventArgs e) =>
        _sourcePropertyChanged.OnNext(new EventPattern<PropertyChangedEventArgs>(sender, e));

    /// <summary>Stores a new value and announces it if it differs. A number that is NaN always does.</summary>
    protected bool SetProperty<T>(ref T storage, T value, [CallerMemberName] string? propertyName = null) =>
        SetProperty(ref storage, value, EqualityComparer<T>.Default.Equals(storage, value), propertyName);

    /// <inheritdoc cref="SetProperty{T}(ref T, T, string)"/>
    protected bool SetProperty(ref float storage, float value, [CallerMemberName] string? propertyName = null) =>
        SetProperty(ref storage, value, storage == value, propertyName);

    /// <inheritdoc cref="SetProperty{T}(ref T, T, string)"/>
    protected bool SetProperty(ref double storage, double value, [CallerMemberName] string? propertyName = null) =>
        SetProperty(ref storage, value, storage == value, propertyName);

    /// <inheritdoc cref="SetProperty{T}(ref T, T, string)"/>
    protected bool SetProperty(ref float? storage, float? value, [CallerMemberName] string? propertyName = null) =>
        SetProperty(ref storage, value, storage == value, propertyName);

    /// <inheritdoc cref="SetProperty{T}(ref T, T, string)"/>
    protected bool SetProperty(ref double? storage, double? value, [CallerMemberName] string? propertyName = null) =>
        SetProperty(ref storage, value, storage == value, propertyName);

    protected override void Awake()
    {
        base.Awake();
        if (this is INotifyPropertyChanged self)
        {
            self.PropertyChanged += OnPropertyChanged;
        }
    }

    protected override void Start()
    {
        base.Start();
        SynchronizationContext = SynchronizationContext.Current;
    }

    protected override void OnDestroy()
    {
        _isTornDown = true;
        base.OnDestroy();
        Detach();
    }

    private protected void ChangeDataContext(object? dataContext)
    {
        if (_isTornDown)
        {
            return;
        }

        try
        {
            Detach();
            Attach(dataContext);
            SetData(dataContext);
        }
        catch
        {
            // What can't be shown must not go on believing that it is.
            _dataContext = null;
            Detach();
            throw;
        }

        _dataContext = dataContext;
        UpdateShownValues(true);
        OnDataContextChanged();
    }

    private void Attach(object? dataContext)
    {
        (dataContext as IAttachable)?.OnAttaching();
        _attached = dataContext;
        if (dataContext is INotifyPropertyChanged source)
        {
            source.PropertyChanged += Relay;
        }
    }

    private void Detach()
    {
        var former = _attached;
        _attached = null;
        try
        {
            if (former is INotifyPropertyChanged source)
            {
                source.PropertyChanged -= Relay;
            }

            (former as IAttachable)?.OnDetaching();
        }
        finally
        {
            _dataContextLifetime.End();
            if (!_isTornDown)
            {
                _dataContextLifetime = new Lifetime();
            }
        }
    }

    /// <summary>A view that fails is reported. The model has changed, and its other views have to hear of that.</summary>
    private void Relay(object? sender, PropertyChangedEventArgs e) =>
        SynchronizationContext.PostIfNotCurrent(() => Application.Current.Invoke(() =>
        {
            if (!_isTornDown)
            {
                UpdateShownValues(false);
                SourcePropertyChanged(sender, e);
            }
        }));

    private bool SetProperty<T>(ref T storage, T value, bool isEqual, string? propertyName)
    {
        if (isEqual)
        {
            return false;
        }

        storage = value;
        OnPropertyChanged(propertyName);
        return true;
    }
}

using System.Collections;

namespace Quarn;

/// <summary>A part of a scene object. The frame loop calls its virtual methods; a failure in one stops nobody else.</summary>
public abstract class QuarnBehaviour : EngineObject
{
    private bool _isEnabled = true;
    private bool _isActive;

    /// <summary>The object that this component belongs to.</summary>
    public QuarnObject Object { get; private set; } = null!;

    public Transform Transform => Object.Transform;

    public RectTransform RectTransform => Object.RectTransform;

    public string Name => Object.Name;

    /// <summary>A disabled component is neither started nor updated.</summary>
    public bool Enabled
    {
        get => _isEnabled;
        set
        {
            _isEnabled = value;
            RefreshActivity();
        }
    }

    /// <summary>Where in the frame <see cref="Update"/> runs.</summary>
    protected internal virtual FramePhase Phase => FramePhase.Update;

    internal bool IsAwake { get; private set; }

    internal bool IsStarted { get; private set; }

    internal bool IsRunning => _isActive && IsStarted && !IsDestroyed;

    internal bool CanStart => _isActive && !IsDestroyed;

    /// <summary>Starts a routine that ends with this component. Its first step runs inside this call.</summary>
    public Routine StartRoutine(IEnumerator steps) => Object.World.Routines.Start(steps, this);

    /// <summary>Removes this component from its object.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
        {
            return;
        }

        Object.Remove(this);
        DestroyCore();
    }

    public override string ToString() => Object is null ? GetType().Name : $"{GetType().Name} on {Object.Name}";

    /// <summary>Runs once, inside the call that adds the component to an active object or instantiates it.</summary>
    protected virtual void Awake()
    {
    }

    /// <summary>Runs once, before the first update.</summary>
    protected virtual void Start()
    {
    }

    protected virtual void Update()
    {
    }

    /// <summary>Runs after all updates and routines, before layout.</summary>
    protected virtual void LateUpdate()
    {
    }

    protected virtual void OnEnable()
    {
    }

    protected virtual void OnDisable()
    {
    }

    /// <summary>Runs once, also for a component that was never awake.</summary>
    protected virtual void OnDestroy()
    {
    }

    /// <summary>The window was minimized, restored or is about to close.</summary>
    protected virtual void OnPause(bool isPaused)
    {
    }

    internal void Attach(QuarnObject owner) => Object = owner;

    internal void RefreshActivity()
    {
        if (IsDestroyed || Object is null || Object.IsUnderConstruction)
        {
            return;
        }

        var isObjectActive = Object.ActiveInHierarchy;
        if (isObjectActive && !IsAwake)
        {
            IsAwake = true;
            Object.World.Add(this);
            Call(Awake);
        }

        var isActive = isObjectActive && _isEnabled && !IsDestroyed;
        if (isActive != _isActive)
        {
            _isActive = isActive;
            Call(isActive ? OnEnable : OnDisable);
        }
    }

    internal void StartNow()
    {
        IsStarted = true;
        Call(Start);
    }

    internal void UpdateNow()
    {
        try
        {
            Update();
        }
        catch (Exception exception)
        {
            Guard.Report(exception, this);
        }
    }

    internal void LateUpdateNow()
    {
        try
        {
            LateUpdate();
        }
        catch (Exception exception)
        {
            Guard.Report(exception, this);
        }
    }

    internal void PauseNow(bool isPaused) => Call(() => OnPause(isPaused));

    internal void DestroyCore()
    {
        MarkDestroyed();
        if (_isActive)
        {
            _isActive = false;
            Call(OnDisable);
        }

        Call(OnDestroy);
        RaiseDestroyed();
    }

    private void Call(Action callback) => Guard.Run(callback, this);
}

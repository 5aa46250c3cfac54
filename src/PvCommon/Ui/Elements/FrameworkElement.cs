using System.Diagnostics;
using System.Runtime.CompilerServices;
using GeneratedCommon.ApplicationModel;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A node of the view tree. A hook that fails is reported and stops nothing else.</summary>
public class FrameworkElement : BindingTarget, IComposite
{
    private readonly Dictionary<string, object?> _dataBag = [];

    IDictionary<string, object?> IComposite.DataBag => _dataBag;

    IReadOnlyList<IComposite> IComposite.Parents => Object is null || IsTornDown ? [] : Transform.GetVisualParent();

    /// <summary>Whether the hooks have begun to run, so that the closing ones have something to close.</summary>
    private protected bool HasAwoken { get; private set; }

    protected static void Invoke(Action action) => Application.Current.Invoke(action);

    protected void Trace(string message, [CallerMemberName] string methodName = "") =>
        Debug.WriteLine($"Trace: {message} in {GetType().Name}.{methodName}");

    protected virtual void AwakeInternal()
    {
    }

    /// <summary>Runs only for an element that has woken.</summary>
    protected virtual void OnDestroyInternal()
    {
    }

    protected virtual void StartInternal()
    {
    }

    protected virtual void OnEnableInternal()
    {
    }

    protected virtual void OnDisableInternal()
    {
    }

    protected override void Awake()
    {
        HasAwoken = true;
        base.Awake();
        Invoke(AwakeInternal);
    }

    protected override void Start()
    {
        base.Start();
        Invoke(StartInternal);
    }

    protected override void OnEnable() => Invoke(OnEnableInternal);

    protected override void OnDisable() => Invoke(OnDisableInternal);

    protected override void OnDestroy()
    {
        if (HasAwoken)
        {
            Invoke(OnDestroyInternal);
        }

        Invoke(base.OnDestroy);
    }
}

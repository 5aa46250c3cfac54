using GeneratedCommon.ApplicationModel;
using Quarn;

namespace PvCommon;

/// <summary>A component that exists once in the running world and outlives its scenes.</summary>
public abstract class SingletonBehaviour<T> : QuarnBehaviour
    where T : SingletonBehaviour<T>, new()
{
    private static readonly string SingletonName = typeof(T).Name + " Singleton";
    private static T? _instance;

    /// <summary>Created at first use. Once it has been destroyed, the destroyed one stays the instance.</summary>
    public static T Instance => _instance is { } instance && instance.Object.World == World.Current
        ? instance
        : _instance = World.Current.Find<T>() ?? new QuarnObject(SingletonName).AddComponent<T>();

    protected sealed override void Awake()
    {
        if (_instance.Exists() && _instance.Object.World == Object.World)
        {
            Enabled = false;
            return;
        }

        _instance = (T)this;
        Object.IsPersistent = true;
        if (Enabled)
        {
            Invoke(AwakeInternal);
        }
    }

    /// <summary>Wakes the one instance; a second one never gets here.</summary>
    protected virtual void AwakeInternal()
    {
    }

    protected static void Invoke(Action action) => Application.Current.Invoke(action);
}

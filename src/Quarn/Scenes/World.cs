namespace Quarn;

/// <summary>All scene objects of one running program, and the calls that each frame makes into their components.</summary>
public sealed class World
{
    private static World? _current;

    private readonly List<QuarnBehaviour> _waking = [];
    private readonly List<QuarnBehaviour>[] _running = [[], [], []];
    private readonly Dictionary<Type, object> _systems = [];
    private readonly int _mainThread = Environment.CurrentManagedThreadId;

    private World()
    {
    }

    /// <summary>Raised for each component just before it wakes.</summary>
    internal event Action<QuarnBehaviour>? Woken;

    public static World Current => _current ?? throw new InvalidOperationException("No frame loop exists: create a FrameLoop first.");

    public RoutineRunner Routines { get; } = new();

    public bool IsMainThread => Environment.CurrentManagedThreadId == _mainThread;

    public bool IsPaused { get; private set; }

    /// <summary>Whether somebody asked the program to end.</summary>
    public bool IsQuitting { get; private set; }

    public IEnumerable<QuarnObject> Roots => RootTransforms.Select(root => root.Object);

    internal LayoutQueue Layout { get; } = new();

    internal List<Transform> RootTransforms { get; } = [];

    /// <summary>The first live component of a class or interface, active objects only.</summary>
    public T? Find<T>()
        where T : class
    {
        foreach (var root in RootTransforms)
        {
            if (root.Object.GetComponentInChildren<T>() is { } match)
            {
                return match;
            }
        }

        return null;
    }

    public QuarnObject? Find(string name)
    {
        foreach (var root in RootTransforms)
        {
            if (Find(root, name) is { } match)
            {
                return match;
            }
        }

        return null;
    }

    /// <summary>Tells every component once that the program goes to the background, or comes back.</summary>
    public void SetPaused(bool isPaused)
    {
        if (isPaused == IsPaused)
        {
            return;
        }

        IsPaused = isPaused;
        foreach (var phase in _running)
        {
            foreach (var component in phase.ToArray())
            {
                if (!component.IsDestroyed)
                {
                    component.PauseNow(isPaused);
                }
            }
        }
    }

    /// <summary>Asks the program to end after the running frame.</summary>
    public void Quit() => IsQuitting = true;

    /// <summary>Ends the program's life: pause, then the scene and its routines, then what outlives scenes, latest first.</summary>
    public void Close()
    {
        SetPaused(true);
        foreach (var root in Roots.Where(root => !root.IsPersistent).ToArray())
        {
            root.Destroy();
        }

        Routines.Stop();
        foreach (var root in Roots.Reverse().ToArray())
        {
            root.Destroy();
        }
    }

    /// <summary>Fails on every other thread.</summary>
    public void RequireMainThread()
    {
        if (!IsMainThread)
        {
            throw new InvalidOperationException("Only the main thread may touch the scene or wait for frames: post the call to it.");
        }
    }

    internal static World Open() => _current = new World();

    /// <summary>Adds a system that serves all objects, such as drawing. The world keeps one of each type.</summary>
    internal T Add<T>(T system)
        where T : class
    {
        _systems.Add(typeof(T), system);
        return system;
    }

    internal T Get<T>()
        where T : class => (T)_systems[typeof(T)];

    internal void Add(QuarnBehaviour component)
    {
        _waking.Add(component);
        _running[(int)component.Phase].Add(component);
        Woken?.Invoke(component);
    }

    internal void StartComponents()
    {
        // A start may wake others, which then start in this frame too.
        for (var i = 0; i < _waking.Count; i++)
        {
            if (_waking[i].CanStart)
            {
                _waking[i].StartNow();
            }
        }

        _waking.RemoveAll(static component => component.IsStarted || component.IsDestroyed);
    }

    internal void Update(FramePhase phase)
    {
        var components = _running[(int)phase];
        for (int i = 0, count = components.Count; i < count; i++)
        {
            if (components[i].IsRunning)
            {
                components[i].UpdateNow();
            }
        }
    }

    internal void LateUpdate()
    {
        foreach (var components in _running)
        {
            for (int i = 0, count = components.Count; i < count; i++)
            {
                if (components[i].IsRunning)
                {
                    components[i].LateUpdateNow();
                }
            }
        }
    }

    internal void ForgetDestroyed()
    {
        foreach (var components in _running)
        {
            components.RemoveAll(static component => component.IsDestroyed);
        }
    }

    private static QuarnObject? Find(Transform node, string name)
    {
        if (!node.Object.ActiveSelf)
        {
            return null;
        }

        if (node.Object.Name == name)
        {
            return node.Object;
        }

        foreach (var child in node.Children)
        {
            if (Find(child, name) is { } match)
            {
                return match;
            }
        }

        return null;
    }
}

namespace Quarn;

/// <summary>All scene objects of one running program, and the calls that each frame makes into their components.</summary>
public sealed class World
{
    private static World? _current;

    private readonly List<QuarnBehaviour> _waking = [];
    private readonly List<QuarnBehaviour>[] _running = [[], [], []];
    private readonly List<IDrawPass> _drawPasses = [];
    private readonly int _mainThread = Environment.CurrentManagedThreadId;

    internal World() => Events = new EventSystem(this);

    public static World Current => _current ?? throw new InvalidOperationException("No frame loop exists yet: create a FrameLoop first.");

    public RoutineRunner Routines { get; } = new();

    /// <summary>Hands pointers, keys and gamepads to the interface.</summary>
    public EventSystem Events { get; }

    /// <summary>What the program itself brings, such as templates made by code.</summary>
    public AssetBundle Resources { get; } = new();

    public bool IsMainThread => Environment.CurrentManagedThreadId == _mainThread;

    public bool IsPaused { get; private set; }

    /// <summary>Whether somebody asked the program to end.</summary>
    public bool IsQuitting { get; private set; }

    public IEnumerable<QuarnObject> Roots => RootTransforms.Select(root => root.Object);

    internal LayoutQueue Layout { get; } = new();

    internal List<Transform> RootTransforms { get; } = [];

    /// <summary>All that cameras may show, the oldest first.</summary>
    internal List<Renderer> Renderers { get; } = [];

    /// <summary>All that draw, from the rearmost to the foremost.</summary>
    internal IReadOnlyList<IDrawPass> DrawPasses
    {
        get
        {
            // Nearly always sorted already; equal ones have to keep their order.
            for (var i = 1; i < _drawPasses.Count; i++)
            {
                var pass = _drawPasses[i];
                var place = i;
                for (; place > 0 && _drawPasses[place - 1].DrawOrder > pass.DrawOrder; place--)
                {
                    _drawPasses[place] = _drawPasses[place - 1];
                }

                _drawPasses[place] = pass;
            }

            return _drawPasses;
        }
    }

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

    internal static World Open() => _current = new World();

    internal void RequireMainThread()
    {
        if (!IsMainThread)
        {
            throw new InvalidOperationException("Scene objects belong to the main thread: post the call to its context.");
        }
    }

    internal void Add(QuarnBehaviour component)
    {
        _waking.Add(component);
        _running[(int)component.Phase].Add(component);
        if (component is IDrawPass pass)
        {
            _drawPasses.Add(pass);
        }

        if (component is Renderer renderer)
        {
            Renderers.Add(renderer);
        }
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

    internal void Draw(DrawList list)
    {
        var passes = DrawPasses;
        for (var i = 0; i < passes.Count; i++)
        {
            if (passes[i] is QuarnBehaviour { CanStart: true } component)
            {
                try
                {
                    passes[i].Draw(list);
                }
                catch (Exception exception)
                {
                    Guard.Report(exception, component);
                }
            }
        }
    }

    internal void ForgetDestroyed()
    {
        _drawPasses.RemoveAll(static pass => pass is QuarnBehaviour { IsDestroyed: true });
        Renderers.RemoveAll(static renderer => renderer.IsDestroyed);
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

namespace Quarn;

/// <summary>A node of the scene: a name, a place and components.</summary>
public sealed class QuarnObject : EngineObject
{
    private readonly List<QuarnBehaviour> _components = [];
    private bool _isActive = true;

    public QuarnObject(string name, Transform? transform = null, QuarnObject? parent = null)
    {
        Name = name;
        World = World.Current;
        Transform = transform ?? new Transform();
        Transform.Object = this;
        IsUnderConstruction = Template.IsBuilding;
        World.RootTransforms.Add(Transform);
        if (parent is not null)
        {
            Layer = parent.Layer;
            Transform.SetParent(parent.Transform, false);
        }
    }

    public string Name { get; set; }

    /// <summary>A number that new objects below this one take over.</summary>
    public int Layer { get; set; }

    public Transform Transform { get; }

    /// <summary>The place of an interface element.</summary>
    public RectTransform RectTransform =>
        Transform as RectTransform ?? throw new InvalidOperationException($"'{Name}' has no rectangle: create it with a RectTransform.");

    public World World { get; }

    public QuarnObject? Parent => Transform.Parent?.Object;

    public IReadOnlyList<QuarnBehaviour> Components => _components;

    /// <summary>Whether the object outlives the scene: it goes last when the program ends.</summary>
    public bool IsPersistent { get; set; }

    /// <summary>The object's own switch. It counts only while every object above is active too.</summary>
    public bool ActiveSelf
    {
        get => _isActive;
        set
        {
            if (_isActive != value)
            {
                _isActive = value;
                RefreshActivity();
                Transform.Parent?.OnChildrenChanged();
            }
        }
    }

    public bool ActiveInHierarchy
    {
        get
        {
            for (var node = Transform; node is not null; node = node.Parent)
            {
                if (!node.Object._isActive)
                {
                    return false;
                }
            }

            return !IsDestroyed;
        }
    }

    internal bool IsUnderConstruction { get; private set; }

    public T AddComponent<T>()
        where T : QuarnBehaviour, new() => AddComponent(new T());

    /// <summary>Adds a component made and filled by the caller, so that it wakes with its values in place.</summary>
    public T AddComponent<T>(T component)
        where T : QuarnBehaviour
    {
        component.Attach(this);
        _components.Add(component);
        component.RefreshActivity();
        return component;
    }

    /// <summary>Adds an interface element with its first component.</summary>
    public T AddChild<T>(string name, RectTransform place, T component)
        where T : QuarnBehaviour => new QuarnObject(name, place, this).AddComponent(component);

    /// <summary>The first component of a class or interface on this object.</summary>
    public T? GetComponent<T>()
        where T : class
    {
        foreach (var component in _components)
        {
            if (component is T match)
            {
                return match;
            }
        }

        return null;
    }

    public IEnumerable<T> GetComponents<T>()
        where T : class => _components.OfType<T>();

    /// <summary>Searches this object, then everything below it, depth first.</summary>
    public T? GetComponentInChildren<T>(bool includeInactive = false)
        where T : class
    {
        if (!includeInactive && !_isActive)
        {
            return null;
        }

        if (GetComponent<T>() is { } own)
        {
            return own;
        }

        foreach (var child in Transform.Children)
        {
            if (child.Object.GetComponentInChildren<T>(includeInactive) is { } match)
            {
                return match;
            }
        }

        return null;
    }

    /// <summary>All matches on this object and below it, depth first; a snapshot, so that the tree may change meanwhile.</summary>
    public List<T> GetComponentsInChildren<T>(bool includeInactive = false)
        where T : class
    {
        var matches = new List<T>();
        Collect(matches, includeInactive);
        return matches;
    }

    /// <summary>Searches this object, then the ones above it, nearest first.</summary>
    public T? GetComponentInParent<T>()
        where T : class
    {
        for (var node = Transform; node is not null; node = node.Parent)
        {
            if (node.Object.GetComponent<T>() is { } match)
            {
                return match;
            }
        }

        return null;
    }

    /// <summary>Destroys the object with all below it, at once: its callbacks run inside this call.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
        {
            return;
        }

        World.RequireMainThread();
        var doomed = new List<QuarnObject>();
        CollectTree(doomed);
        foreach (var node in doomed)
        {
            node.MarkDestroyed();
        }

        // What lies below keeps its parents, so that callbacks can still look upwards.
        Transform.Detach();
        foreach (var node in doomed)
        {
            foreach (var component in node._components.ToArray())
            {
                component.DestroyCore();
            }

            node.RaiseDestroyed();
        }
    }

    public override string ToString() => Name;

    internal void Remove(QuarnBehaviour component) => _components.Remove(component);

    internal void RefreshActivity()
    {
        if (IsUnderConstruction)
        {
            return;
        }

        for (var i = 0; i < _components.Count; i++)
        {
            _components[i].RefreshActivity();
        }

        for (var i = 0; i < Transform.Children.Count; i++)
        {
            Transform.Children[i].Object.RefreshActivity();
        }
    }

    internal void FinishConstruction()
    {
        var nodes = new List<QuarnObject>();
        CollectTree(nodes);
        foreach (var node in nodes)
        {
            node.IsUnderConstruction = false;
        }

        RefreshActivity();
    }

    private void CollectTree(List<QuarnObject> nodes)
    {
        nodes.Add(this);
        foreach (var child in Transform.Children)
        {
            child.Object.CollectTree(nodes);
        }
    }

    private void Collect<T>(List<T> matches, bool includeInactive)
        where T : class
    {
        if (!includeInactive && !_isActive)
        {
            return;
        }

        foreach (var component in _components)
        {
            if (component is T match)
            {
                matches.Add(match);
            }
        }

        foreach (var child in Transform.Children)
        {
            child.Object.Collect(matches, includeInactive);
        }
    }
}

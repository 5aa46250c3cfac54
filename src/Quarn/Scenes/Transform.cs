using System.Numerics;

namespace Quarn;

/// <summary>Place in the tree and in space. Space is flat: x right, y up, and a depth that only orders what is drawn.</summary>
public class Transform
{
    private readonly List<Transform> _children = [];
    private Vector3 _offset;
    private Vector3 _localScale = Vector3.One;
    private Quaternion _localRotation = Quaternion.Identity;
    private Matrix3x2 _world = Matrix3x2.Identity;
    private float _depth;
    private bool _isWorldKnown;

    /// <summary>Raised when a child came, went, was switched on or off, or changed its place among the others.</summary>
    public event Action? ChildrenChanged;

    public QuarnObject Object { get; internal set; } = null!;

    public Transform? Parent { get; private set; }

    /// <summary>In drawing order: later ones stand in front.</summary>
    public IReadOnlyList<Transform> Children => _children;

    public Vector3 LocalPosition
    {
        get => _offset + new Vector3(Origin, 0);
        set => Offset = value - new Vector3(Origin, 0);
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            _localScale = value;
            Invalidate();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            _localRotation = value;
            Invalidate();
        }
    }

    /// <summary>From this node's own coordinates to those of the world.</summary>
    public Matrix3x2 WorldMatrix
    {
        get
        {
            Resolve();
            return _world;
        }
    }

    public Vector3 Position
    {
        get
        {
            Resolve();
            return new Vector3(_world.Translation, _depth);
        }

        set
        {
            var flat = new Vector2(value.X, value.Y);
            var depth = value.Z;
            if (Parent is { } parent)
            {
                flat = parent.ToLocal(flat) ?? Vector2.Zero;
                depth -= parent.Position.Z;
            }

            LocalPosition = new Vector3(flat, depth);
        }
    }

    public int SiblingIndex
    {
        get => Siblings is { } siblings ? siblings.IndexOf(this) : 0;
        set
        {
            if (Siblings is not { } siblings)
            {
                return;
            }

            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Parent?.OnChildrenChanged();
        }
    }

    /// <summary>The point of the parent from which <see cref="Offset"/> counts.</summary>
    protected virtual Vector2 Origin => Vector2.Zero;

    /// <summary>The stored place. It stays when the origin moves.</summary>
    protected Vector3 Offset
    {
        get => _offset;
        set
        {
            _offset = value;
            Invalidate();
        }
    }

    private List<Transform>? Siblings => Parent?._children ?? Object.World.RootTransforms;

    private Vector3 WorldScale
    {
        get
        {
            var matrix = WorldMatrix;
            return new Vector3(new Vector2(matrix.M11, matrix.M12).Length(), new Vector2(matrix.M21, matrix.M22).Length(), 1);
        }
    }

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    public void SetParent(Transform? parent, bool worldPositionStays = true)
    {
        if (parent == Parent)
        {
            return;
        }

        for (var above = parent; above is not null; above = above.Parent)
        {
            if (above == this)
            {
                throw new InvalidOperationException($"'{Object.Name}' can't be placed below itself.");
            }
        }

        var position = Position;
        var scale = WorldScale;
        var former = Parent;
        Siblings?.Remove(this);
        Parent = parent;
        Siblings?.Add(this);
        Invalidate();
        OnParentChanged();
        if (worldPositionStays)
        {
            Position = position;
            var above = parent?.WorldScale ?? Vector3.One;
            LocalScale = new Vector3(Divide(scale.X, above.X), Divide(scale.Y, above.Y), _localScale.Z);
        }

        former?.OnChildrenChanged();
        parent?.OnChildrenChanged();
        Object.RefreshActivity();
    }

    /// <summary>From the world to this node's own coordinates; null while it is shrunk to nothing.</summary>
    public Vector2? ToLocal(Vector2 point) =>
        Matrix3x2.Invert(WorldMatrix, out var toLocal) ? Vector2.Transform(point, toLocal) : null;

    /// <summary>The node at a path of names such as "Container/Loading".</summary>
    public Transform? Find(string path)
    {
        var node = this;
        foreach (var name in path.Split('/'))
        {
            node = node._children.Find(child => child.Object.Name == name);
            if (node is null)
            {
                return null;
            }
        }

        return node;
    }

    /// <summary>Forgets the cached place of this node and of all below it.</summary>
    protected void Invalidate()
    {
        if (!_isWorldKnown)
        {
            return;
        }

        _isWorldKnown = false;
        foreach (var child in _children)
        {
            child.Invalidate();
        }
    }

    protected virtual void OnParentChanged()
    {
    }

    protected internal virtual void OnChildrenChanged() => ChildrenChanged.Raise(this);

    internal void Detach()
    {
        var former = Parent;
        Siblings?.Remove(this);
        Parent = null;
        former?.OnChildrenChanged();
    }

    private static float Divide(float value, float by) => by == 0 ? value : value / by;

    private void Resolve()
    {
        if (_isWorldKnown)
        {
            return;
        }

        // Half a turn about x or y mirrors, like a card seen from behind.
        var rotation = Matrix4x4.CreateFromQuaternion(_localRotation);
        var place = LocalPosition;
        var local = new Matrix3x2(
            rotation.M11 * _localScale.X,
            rotation.M12 * _localScale.X,
            rotation.M21 * _localScale.Y,
            rotation.M22 * _localScale.Y,
            place.X,
            place.Y);
        _world = Parent is { } parent ? local * parent.WorldMatrix : local;
        _depth = place.Z + (Parent?.Position.Z ?? 0);
        _isWorldKnown = true;
    }
}

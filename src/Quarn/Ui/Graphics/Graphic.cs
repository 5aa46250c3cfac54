using System.Numerics;

namespace Quarn;

/// <summary>An interface element that can be seen.</summary>
public abstract class Graphic : QuarnBehaviour
{
    private readonly GraphicMesh _mesh = new();
    private Color _color = Color.White;
    private GraphicEffect? _graphicEffect;
    private bool _isMeshKnown;
    private float _meshScale;
    private Color _fadeFrom;
    private Color _fadeTo = Color.White;
    private float _fadeSeconds;
    private float _fadeTime;

    public Color Color
    {
        get => _color;
        set => Change(ref _color, value);
    }

    public GraphicEffect GraphicEffect => _graphicEffect ??= new GraphicEffect(this);

    public Gradient? Gradient
    {
        get => _graphicEffect?.Gradient;
        set => GraphicEffect.Gradient = value;
    }

    public Outline? Outline
    {
        get => _graphicEffect?.Outline;
        set => GraphicEffect.Outline = value;
    }

    public Shadow? Shadow { get; set; }

    /// <summary>A special colouring of the element's pixels.</summary>
    public DrawEffect? Effect { get; set; }

    /// <summary>Whether pointers meet this element instead of those behind it. It does so even when it is transparent.</summary>
    public bool ReceivesPointer { get; set; } = true;

    /// <summary>What the element's colours are multiplied with at present; the cross-fades change it.</summary>
    public Color Tint { get; private set; } = Color.White;

    /// <summary>Whether thin lines stay sharp by keeping the element on whole pixels of the window.</summary>
    protected virtual bool SnapsToPixels => false;

    /// <summary>False when something outside the element has made its mesh useless.</summary>
    protected virtual bool IsMeshCurrent => true;

    /// <summary>Moves the tint to another colour, whatever the time scale. An inactive element takes it at once.</summary>
    public void CrossFadeColor(Color color, float seconds)
    {
        _fadeFrom = Tint;
        _fadeTo = color;
        _fadeSeconds = seconds;
        _fadeTime = 0;
        if (seconds <= 0 || !Object.ActiveInHierarchy)
        {
            _fadeSeconds = 0;
            Tint = color;
        }
    }

    public void CrossFadeAlpha(float alpha, float seconds) => CrossFadeColor(_fadeTo.WithAlpha(alpha), seconds);

    /// <summary>Whether a point of the world lies on the element.</summary>
    public virtual bool Contains(Vector2 point) => RectTransform.Contains(point);

    internal void Draw(DrawList list, float alpha)
    {
        var tint = Tint.WithAlpha(Tint.A * alpha);
        if (tint.A <= 0)
        {
            return;
        }

        var matrix = Transform.WorldMatrix;
        var scale = GetPixelScale(matrix);
        if (!_isMeshKnown || _meshScale != scale || !IsMeshCurrent)
        {
            Rebuild(scale);
            _isMeshKnown = true;
            _meshScale = scale;
        }

        if (SnapsToPixels && matrix.M12 == 0 && matrix.M21 == 0)
        {
            matrix.Translation = Canvas.SnapToPixel(matrix.Translation);
        }

        if (Shadow is { } shadow)
        {
            _mesh.Draw(list, matrix, Color.White.WithAlpha(tint.A), Effect, shadow);
        }

        _mesh.Draw(list, matrix, tint, Effect);
    }

    /// <summary>Draws the element into an empty mesh, in its own coordinates.</summary>
    /// <param name="mesh">Takes the triangles.</param>
    /// <param name="scale">Pixels of the window per unit.</param>
    protected abstract void Build(GraphicMesh mesh, float scale);

    /// <summary>Draws what lies behind the element: copies of it in the outline's colour, moved in all directions.</summary>
    protected virtual void BuildOutline(GraphicMesh mesh, float scale, Outline outline) =>
        BuildRings(mesh, scale, new GradientOutline(outline.Color, new Vector2(outline.Width)) { FirstSample = 12 });

    /// <summary>Makes the next drawing build the mesh again.</summary>
    protected void MarkMeshChanged() => _isMeshKnown = false;

    protected internal void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            MarkMeshChanged();
        }
    }

    protected override void Awake() => RectTransform.Resized += MarkMeshChanged;

    protected override void OnDestroy()
    {
        if (IsAwake)
        {
            RectTransform.Resized -= MarkMeshChanged;
        }
    }

    protected override void Update()
    {
        if (_fadeSeconds <= 0)
        {
            return;
        }

        _fadeTime += Time.UnscaledDeltaTime;
        var share = MathF.Min(1, _fadeTime / _fadeSeconds);
        Tint = Color.Lerp(_fadeFrom, _fadeTo, share);
        if (share >= 1)
        {
            _fadeSeconds = 0;
        }
    }

    private static float GetPixelScale(in Matrix3x2 matrix)
    {
        // In steps, so that an element which grows or shrinks for a moment isn't built anew in every frame.
        const float Step = 0.25f;
        var size = new Vector2(matrix.M11, matrix.M12).Length();
        return Screen.Scale * MathF.Max(Step, MathF.Round(size / Step) * Step);
    }

    private void Rebuild(float scale)
    {
        _mesh.Clear();
        if (_graphicEffect?.GradientOutline is { } rings)
        {
            BuildRings(_mesh, scale, rings);
        }

        if (Outline is { Width: > 0 } outline)
        {
            var firstLine = _mesh.Vertices.Length;
            BuildOutline(_mesh, scale, outline);
            outline.Gradient?.CreateGradient(_mesh.Vertices[firstLine..]);
        }

        var firstFill = _mesh.Vertices.Length;
        Build(_mesh, scale);
        Gradient?.CreateGradient(_mesh.Vertices[firstFill..]);
    }

    private void BuildRings(GraphicMesh mesh, float scale, GradientOutline rings) => rings.CreateGradientOutline(mesh, () => Build(mesh, scale));
}

using System.Numerics;

namespace InGame;

/// <summary>
/// The dark pane in which the minimap lies. It shows what is known of the floor as large as it fits, and follows the player
/// where that would get too small to read.
/// </summary>
public sealed class MinimapFrame : QuarnBehaviour
{
    private const float Padding = 14;
    private const float SmallestZoom = 1.3f;
    private const float LargestZoom = 2.4f;
    private const float EasePerSecond = 8;

    private readonly Panel _pane = new() { Color = Palette.Ink.WithAlpha(0.94f), LineWidth = 2, Radius = 14, ReceivesPointer = false };
    private QuarnObject? _layer;
    private MinimapTiles _tiles = null!;
    private Transform _player = null!;
    private bool _showsAll;
    private bool _isSettled;

    /// <summary>What the minimap's layer hangs on; the frame moves and scales it.</summary>
    public RectTransform Content { get; private set; } = null!;

    public void Show(QuarnObject layer)
    {
        _layer = layer;
        _tiles = layer.GetComponentInChildren<MinimapTiles>(true)!;
        _player = layer.Transform.Find(MiniMapView.PlayerIconName)!;
        _isSettled = false;
    }

    /// <param name="margin">From the edges of the page.</param>
    /// <param name="showsAll">Whether the whole map is shown, however small it gets.</param>
    public void Place(Edges margin, bool showsAll)
    {
        var (place, wanted) = (Object.RectTransform, RectTransform.Fill(margin));
        (place.SizeDelta, place.AnchoredPosition) = (wanted.SizeDelta, wanted.AnchoredPosition);
        _showsAll = showsAll;
        _isSettled = false;
    }

    protected override void Awake()
    {
        Object.AddChild("Pane", RectTransform.Fill(), _pane);
        var window = Object.AddChild("Window", RectTransform.Fill(new Edges(4)), new Mask()).Object;
        Content = new QuarnObject("Content", RectTransform.At(Alignment.MiddleCenter, 0, 0), window).RectTransform;
    }

    protected override void LateUpdate()
    {
        _pane.Object.ActiveSelf = _layer.Exists() && _layer.ActiveSelf;
        if (!_pane.Object.ActiveSelf)
        {
            _isSettled = false;
            return;
        }

        var layer = _layer!.RectTransform;
        var known = FindKnown();
        var room = (Object.RectTransform.Size - new Vector2(2 * Padding)) / layer.LocalScale.X;
        var fit = room / Vector2.Max(known.Size, Vector2.One);
        var zoom = Math.Clamp(MathF.Min(fit.X, fit.Y), _showsAll ? 0 : SmallestZoom, LargestZoom);
        var slack = Vector2.Max(known.Size - room / zoom, Vector2.Zero) / 2;
        var centre = Vector2.Clamp(GetPlace(_player), known.Center - slack, known.Center + slack);

        var share = _isSettled ? MathF.Min(1, EasePerSecond * Time.DeltaTime) : 1;
        var offset = -(layer.AnchoredPosition + centre * layer.LocalScale.X) * zoom;
        Content.AnchoredPosition = Vector2.Lerp(Content.AnchoredPosition, offset, share);
        Content.LocalScale = Vector3.Lerp(Content.LocalScale, new Vector3(zoom, zoom, 1), share);
        _isSettled = true;
    }

    private static Vector2 GetPlace(Transform mark) => ((RectTransform)mark).AnchoredPosition;

    /// <summary>Marks count too: a scroll shows monsters and items on cells that nobody has visited.</summary>
    private Rect FindKnown()
    {
        var known = _tiles.Bounds ?? Rect.FromCorners(GetPlace(_player), GetPlace(_player));
        var marks = _layer!.Transform.Children;
        for (var i = 0; i < marks.Count; i++)
        {
            if (marks[i].Object.ActiveSelf && marks[i] != _tiles.Transform)
            {
                known = known.Including(GetPlace(marks[i]));
            }
        }

        return known;
    }
}

using System.Numerics;

namespace Quarn;

/// <summary>
/// Draws all interface elements below it, later siblings in front. Its middle is the origin of the world, and it is as
/// large as <see cref="Screen.ReferenceSize"/>.
/// </summary>
public sealed class Canvas : QuarnBehaviour, IDrawPass
{
    private static readonly Rect Visible = Rect.FromCorners(-Screen.ReferenceSize / 2, Screen.ReferenceSize / 2);

    private readonly DrawWalk _draw = new();
    private DrawView? _view;

    public int DrawOrder { get; init; }

    /// <summary>Parts of other canvases that are drawn once more, in front of this one.</summary>
    internal IReadOnlyList<QuarnBehaviour> Guests { get; set; } = [];

    /// <summary>A canvas of the right size with nothing on it.</summary>
    public static Canvas Create(string name, int drawOrder = 0, QuarnObject? parent = null) =>
        new QuarnObject(name, new RectTransform { SizeDelta = Screen.ReferenceSize }, parent)
            .AddComponent(new Canvas { DrawOrder = drawOrder });

    /// <summary>From a place in the window, in pixels from its lower left corner, to one on the interface.</summary>
    public static Vector2 FromWindow(Vector2 pixels) => (pixels - Screen.Viewport.Min) / Screen.Scale + Visible.Min;

    /// <summary>From a place on the interface to one in the window.</summary>
    public static Vector2 ToWindow(Vector2 point) => (point - Visible.Min) * Screen.Scale + Screen.Viewport.Min;

    public void Draw(DrawList list)
    {
        if (_view?.Viewport != Screen.Viewport)
        {
            _view = new DrawView(Visible, Screen.Viewport);
        }

        list.View = _view;
        _draw.Run(this, list);
    }

    internal static Vector2 SnapToPixel(Vector2 point)
    {
        var pixels = (point - Visible.Min) * Screen.Scale;
        return new Vector2(MathF.Round(pixels.X), MathF.Round(pixels.Y)) / Screen.Scale + Visible.Min;
    }

    private sealed class DrawWalk : GraphicWalk
    {
        private DrawList _list = null!;
        private Mask? _shapedMask;

        public void Run(Canvas canvas, DrawList list)
        {
            (_list, _shapedMask) = (list, null);
            Run(canvas);
        }

        protected override void Visit(Graphic graphic, in GraphicContext context)
        {
            if (context.Clip is { } clip && !clip.Overlaps(graphic.RectTransform.WorldBounds))
            {
                return;
            }

            if (context.ShapedMask != _shapedMask)
            {
                CutTo(context.ShapedMask);
            }

            _list.Clip = context.Clip;
            graphic.Draw(_list, context.Alpha);
        }

        private void CutTo(Mask? mask)
        {
            _shapedMask = mask;
            if (mask?.Shape is { } shape)
            {
                _list.BeginShape(mask.Transform.WorldMatrix, mask.RectTransform.Rect, shape);
            }
            else
            {
                _list.EndShape();
            }
        }
    }
}

using System.Numerics;

namespace Quarn;

/// <summary>Shows the part of the world around its position: in the window, or as a picture of all that stands below its object.</summary>
public sealed class Camera : QuarnBehaviour, IDrawPass
{
    private readonly RenderQueue _queue = new();
    private DrawView? _view;

    /// <summary>The first camera that shows its picture in the window.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var pass in World.Current.Get<DrawPasses>().All)
            {
                if (pass is Camera { Target: null, CanStart: true } camera)
                {
                    return camera;
                }
            }

            return null;
        }
    }

    public int DrawOrder { get; set; } = -100;

    /// <summary>Half the height of what it shows, in units of the world.</summary>
    public float OrthographicSize { get; set; } = Screen.ReferenceSize.Y / 2;

    /// <summary>The part of the window that it fills, as shares of its size; without one, the upright part that the game fills.</summary>
    public Rect? Viewport { get; set; }

    public RenderTarget? Target { get; init; }

    /// <summary>What stands behind everything; null leaves what is there.</summary>
    public Color? Background { get; set; } = Color.Clear;

    /// <summary>What it shows of the world.</summary>
    public Rect Visible
    {
        get
        {
            var pixels = Pixels;
            var size = new Vector2(OrthographicSize * 2 * pixels.Width / pixels.Height, OrthographicSize * 2);
            var centre = Transform.Position;
            return new Rect(centre.X - size.X / 2, centre.Y - size.Y / 2, size.X, size.Y);
        }
    }

    private Rect Pixels => this switch
    {
        { Target: { } target } => new Rect(0, 0, target.Width, target.Height),
        { Viewport: { } share } => new Rect(share.X * Screen.Size.X, share.Y * Screen.Size.Y, share.Width * Screen.Size.X, share.Height * Screen.Size.Y),
        _ => Screen.Viewport,
    };

    /// <summary>Where in the window a point of the world shows, in pixels from the lower left corner.</summary>
    public Vector2 ToScreen(Vector2 world) => (world - Visible.Min) / Visible.Size * Pixels.Size + Pixels.Min;

    public void Draw(DrawList list)
    {
        if (_view?.Viewport != Pixels || _view.Clear != Background)
        {
            _view = new DrawView(Visible, Pixels, Target, Background);
        }

        _view.Visible = Visible;
        list.View = _view;
        _queue.Draw(Object.World, Target is null ? null : this, list);
    }
}

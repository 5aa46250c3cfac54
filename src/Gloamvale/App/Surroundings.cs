using System.Numerics;

namespace Pelvane.Gloamvale.Pages;

/// <summary>The vale around the game, where the window has another shape.</summary>
internal sealed class Surroundings : QuarnBehaviour, IDrawPass
{
    private const float LineWidth = 2;

    /// <summary>How much of the picture lies above what is shown. A second moon would look odd.</summary>
    private const float TopShare = 0.42f;

    private static readonly Color DimEvening = new(0.24f, 0.24f, 0.36f);
    private static readonly Color DimDay = new(0.52f, 0.6f, 0.72f);

    private Sprite _vale = Backdrop.LoadPicture("vale", isDay: false);
    private Color _dimmed = DimEvening;
    private DrawView? _view;

    public int DrawOrder => -1000;

    public void Show(bool isDay) => (_vale, _dimmed) = (Backdrop.LoadPicture("vale", isDay), isDay ? DimDay : DimEvening);

    public void Draw(DrawList list)
    {
        var (window, game) = (new Rect(0, 0, Screen.Size.X, Screen.Size.Y), Screen.Viewport);
        if (game == window)
        {
            return;
        }

        if (_view?.Viewport != window)
        {
            _view = new DrawView(window, window);
        }

        list.View = _view;

        // Every second picture is mirrored, so that the hills go on.
        var shown = _vale.Uv with { Y = _vale.Uv.Y + TopShare * _vale.Uv.Height, Height = (1 - TopShare) * _vale.Uv.Height };
        var size = new Vector2(Screen.ReferenceSize.X / Screen.ReferenceSize.Y / (1 - TopShare), 1) * window.Height;
        var reach = (int)MathF.Ceiling(window.Width / size.X / 2);
        for (var i = -reach; i <= reach; i++)
        {
            var area = new Rect(window.Center.X + (i - 0.5f) * size.X, 0, size.X, size.Y);
            var uv = int.IsOddInteger(i) ? shown with { X = shown.Right, Width = -shown.Width } : shown;
            list.Quad(Matrix3x2.Identity, area, _vale.Texture, uv, _dimmed);
        }

        var line = new Vector2(LineWidth);
        list.Quad(Matrix3x2.Identity, Rect.FromCorners(game.Min - line, game.Min + game.Size + line), null, default, Palette.Outline);
        list.Quad(Matrix3x2.Identity, game, null, default, Color.Black);
    }
}

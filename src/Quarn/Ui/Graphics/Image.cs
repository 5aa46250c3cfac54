using System.Numerics;

namespace Quarn;

/// <summary>A sprite, or a plain area of colour without one. A sprite with a border keeps its frame when it is stretched.</summary>
public class Image : Graphic
{
    /// <summary>Sprites with this many pixels per unit show one pixel in one unit of the interface.</summary>
    private const float ReferencePixelsPerUnit = 100;

    private Sprite? _sprite;
    private bool _preservesAspect;
    private ImagePatch? _patch;

    public Sprite? Sprite
    {
        get => _sprite;
        set => Change(ref _sprite, value);
    }

    /// <summary>Whether the sprite keeps its shape and leaves a part of the element empty.</summary>
    public bool PreservesAspect
    {
        get => _preservesAspect;
        set => Change(ref _preservesAspect, value);
    }

    public ImagePatch? Patch
    {
        get => _patch;
        set => Change(ref _patch, value);
    }

    /// <summary>Makes the element as large as its sprite.</summary>
    public void SetNativeSize()
    {
        if (_sprite is not null)
        {
            var size = _sprite.Area.Size * GetUnitsPerPixel(_sprite);
            RectTransform.SetSize(Axis.Horizontal, size.X);
            RectTransform.SetSize(Axis.Vertical, size.Y);
        }
    }

    protected override void Build(GraphicMesh mesh, float scale)
    {
        var area = RectTransform.Rect;
        if (_sprite is null)
        {
            AddPart(mesh, area, default);
            return;
        }

        if (_preservesAspect && _sprite.Area.Width > 0 && _sprite.Area.Height > 0)
        {
            var size = _sprite.Area.Size * MathF.Min(area.Width / _sprite.Area.Width, area.Height / _sprite.Area.Height);
            area = Rect.FromCorners(area.Center - size / 2, area.Center + size / 2);
        }

        var source = _sprite.Area;
        if (_sprite.Border == default)
        {
            AddPart(mesh, area, source);
            return;
        }

        AddFrame(mesh, area, source, _sprite.Border, GetUnitsPerPixel(_sprite));
    }

    private static float GetUnitsPerPixel(Sprite sprite) => ReferencePixelsPerUnit / sprite.PixelsPerUnit;

    private void AddFrame(GraphicMesh mesh, Rect area, Rect source, Edges border, float unitsPerPixel)
    {
        // An element smaller than its frame shows the frame squeezed.
        var unitsX = MathF.Min(unitsPerPixel, area.Width / MathF.Max(1, border.Horizontal));
        var unitsY = MathF.Min(unitsPerPixel, area.Height / MathF.Max(1, border.Vertical));
        ReadOnlySpan<float> x = [area.X, area.X + border.Left * unitsX, area.Right - border.Right * unitsX, area.Right];
        ReadOnlySpan<float> y = [area.Top, area.Top - border.Top * unitsY, area.Y + border.Bottom * unitsY, area.Y];
        ReadOnlySpan<float> u = [source.X, source.X + border.Left, source.Right - border.Right, source.Right];
        ReadOnlySpan<float> v = [source.Y, source.Y + border.Top, source.Top - border.Bottom, source.Top];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var part = Rect.FromCorners(new Vector2(x[column], y[row + 1]), new Vector2(x[column + 1], y[row]));
                var pixels = Rect.FromCorners(new Vector2(u[column], v[row]), new Vector2(u[column + 1], v[row + 1]));
                if (part.Width > 0 && part.Height > 0)
                {
                    AddPart(mesh, part, pixels);
                }
            }
        }
    }

    /// <summary>Adds a part of the image, with the patch where that lies in it.</summary>
    private void AddPart(GraphicMesh mesh, Rect part, Rect pixels)
    {
        if (_patch?.WithoutRim() is not { } patch || patch.Covered.Intersect(pixels) is not { Width: > 0, Height: > 0 } covered)
        {
            AddPixels(mesh, part, pixels, part);
            return;
        }

        // The image is drawn around the patch, not under it: it would show through while the element fades.
        var unit = part.Size / pixels.Size;
        var top = part.Top - (covered.Y - pixels.Y) * unit.Y;
        var left = part.X + (covered.X - pixels.X) * unit.X;
        var hole = Rect.FromCorners(new Vector2(left, top - covered.Height * unit.Y), new Vector2(left + covered.Width * unit.X, top));
        AddPixels(mesh, part, pixels, part with { Width = hole.X - part.X });
        AddPixels(mesh, part, pixels, part with { X = hole.Right, Width = part.Right - hole.Right });
        AddPixels(mesh, part, pixels, hole with { Y = part.Y, Height = hole.Y - part.Y });
        AddPixels(mesh, part, pixels, hole with { Y = hole.Top, Height = part.Top - hole.Top });
        var source = new Rect(covered.X + patch.Shown.X - patch.Covered.X, covered.Y + patch.Shown.Y - patch.Covered.Y, covered.Width, covered.Height);
        AddPixels(mesh, hole, source, hole);
    }

    /// <summary>Adds what an area shows of a part of the image.</summary>
    private void AddPixels(GraphicMesh mesh, Rect part, Rect pixels, Rect shown)
    {
        var area = part.Intersect(shown);
        if (area.Width <= 0 || area.Height <= 0)
        {
            return;
        }

        var texture = _sprite?.Texture;
        var uv = default(Rect);
        if (texture is not null)
        {
            var perUnit = new Vector2(pixels.Width / part.Width, pixels.Height / part.Height);
            var min = pixels.Min + new Vector2(area.X - part.X, part.Top - area.Top) * perUnit;
            var size = new Vector2(texture.Width, texture.Height);
            uv = Rect.FromCorners(min / size, (min + area.Size * perUnit) / size);
        }

        mesh.AddQuad(area, Color, texture, uv);
    }
}

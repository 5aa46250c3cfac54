using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>A cell of water with banks towards every neighbour that is dry.</summary>
internal static class Pool
{
    private const float Bank = 0.11f;

    public static Picture Draw(Picture floor, Neighbors waters, WaterColors colors)
    {
        var (rim, shallow, deep, glint) = (Palette.Parse(colors.Rim), Palette.Parse(colors.Shallow), Palette.Parse(colors.Deep), Palette.Parse(colors.Glint));
        return Sketch.Over(floor, canvas => canvas.Pixels(floor.Width, floor.Height, (x, y) =>
        {
            var place = new Vector2(x, y) / TileSet.Pixels;
            // A second look a little to the north finds the wall of the basin below its northern bank.
            var inside = Distance(waters, place) - Bank;
            if (inside < -0.03f)
            {
                return Vector4.Zero;
            }

            if (inside < 0)
            {
                return new Vector4(Vector3.Lerp(rim, Vector3.One, 0.32f), 1);
            }

            var underBank = Distance(waters, place - new Vector2(0, 0.075f)) - Bank;
            if (underBank < 0)
            {
                return new Vector4(Vector3.Lerp(rim, Palette.Outline, 0.35f), 1);
            }

            var depth = MathF.Min(inside, underBank);
            var color = depth < 0.028f ? glint : depth < 0.12f + 0.02f * MathF.Sin((place.X + place.Y) * MathF.Tau * 2) ? shallow : deep;
            return new Vector4(depth > 0.05f ? Vector3.Lerp(color, glint, Waves(place) * 0.55f) : color, 1);
        }));
    }

    /// <summary>How far a place on the cell is from dry ground; far away it no longer matters how far.</summary>
    private static float Distance(Neighbors waters, Vector2 place)
    {
        var (left, right, up, down) = (place.X + 0.5f, 0.5f - place.X, place.Y + 0.5f, 0.5f - place.Y);
        var horizontal = MathF.Min(waters.W ? 1 : left, waters.E ? 1 : right);
        var vertical = MathF.Min(waters.N ? 1 : up, waters.S ? 1 : down);
        // Corners between two banks are round.
        var overlap = MathF.Max(0.42f - MathF.Abs(horizontal - vertical), 0) * (MathF.Max(horizontal, vertical) < 0.5f ? 1 : 0);
        var result = MathF.Min(horizontal, vertical) - overlap * overlap * (0.25f / 0.42f);
        if (waters.N && waters.W && !waters.NW)
        {
            result = MathF.Min(result, Corner(left, up));
        }

        if (waters.N && waters.E && !waters.NE)
        {
            result = MathF.Min(result, Corner(right, up));
        }

        if (waters.S && waters.W && !waters.SW)
        {
            result = MathF.Min(result, Corner(left, down));
        }

        if (waters.S && waters.E && !waters.SE)
        {
            result = MathF.Min(result, Corner(right, down));
        }

        return result;
    }

    private static float Corner(float across, float along) => new Vector2(MathF.Max(across, 0), MathF.Max(along, 0)).Length();

    // Short strokes of light that come back in at the opposite edge.
    private static float Waves(Vector2 place)
    {
        var light = 0f;
        foreach (var (x, y, width) in (ReadOnlySpan<(float, float, float)>)[(-0.3f, -0.22f, 0.11f), (0.17f, -0.02f, 0.14f), (-0.12f, 0.27f, 0.1f), (0.42f, 0.36f, 0.08f)])
        {
            var dx = Wrapped(place.X - x) / width;
            var dy = (Wrapped(place.Y - y) + 0.022f * dx * dx) / 0.014f;
            light = MathF.Max(light, Math.Clamp((1 - dx * dx - dy * dy) * 4, 0, 1));
        }
        return light;
    }

    private static float Wrapped(float distance) => distance - MathF.Round(distance);
}

/*
 * Checks the triangles of light masks point by point against a formula for the distance from the
 * opening. AssertShade sets up and draws a mask, then walks a grid of points over it, and ShadeAt
 * adds up the darkness of every triangle over a point. A gap between triangles therefore shows as
 * too light and an overlap as too dark.
 */
using System.Numerics;

namespace Quarn.Tests.Drawing;

public sealed class LightMaskTests
{
    private readonly FrameLoop _loop = new();

    /// <summary>Both masks are 200 wide and 100 high, with their lower left corner at the origin, and hang over by 10.</summary>
    [Fact]
    public void EveryPointIsEitherClearOrDarkenedOnce()
    {
        // Places are shares of the width and height, lengths are shares of the height: the centre
        // is (50, 50) and the radius 30.
        var circle = new CircleLightMask { Center = new Vector2(0.25f, 0.5f), Radius = 0.3f };
        var room = new RectangleLightMask { Area = new Rect(0.5f, 0.2f, 0.4f, 0.6f), CornerRadius = 0.1f };

        AssertShade(circle, point => Vector2.Distance(point, new Vector2(50, 50)) - 30);
        AssertShade(room, point =>
        {
            // The opening runs from (100, 20) to (180, 80) with corners of radius 10. The box is
            // shrunk by that radius, which is taken off again at the end. For (190, 50), beyond is
            // (20, -20), so the distance is 20 - 10 = 10; inside the opening it is negative.
            var beyond = Vector2.Abs(point - new Vector2(140, 50)) - new Vector2(40, 30) + new Vector2(10);
            return Vector2.Max(beyond, Vector2.Zero).Length() + MathF.Min(MathF.Max(beyond.X, beyond.Y), 0) - 10;
        });
        // Without an area there is no opening, so every point is far from it and fully dark.
        AssertShade(new RectangleLightMask(), _ => 1000);
    }

    private void AssertShade(LightMask mask, Func<Vector2, float> distanceFromOpening)
    {
        mask.AspectRatio = 2;
        mask.Blur = 0.02f;
        mask.Overhang = 0.1f;
        mask.Color = Color.Black.WithAlpha(0.5f);
        var target = new QuarnObject("mask");
        target.Transform.LocalScale = new Vector3(20000, 10000, 0);
        target.Transform.LocalPosition = new Vector3(100, 50, 0);
        target.AddComponent(mask);
        _loop.Step();
        var list = new DrawList { View = new DrawView(default, default) };
        mask.Draw(list);

        // The uneven start and step help to keep points off the edges between triangles, where
        // ShadeAt would count both.
        for (var x = -9.63f; x < 210; x += 2.3f)
        {
            for (var y = -9.59f; y < 110; y += 2.3f)
            {
                // The soft edge is 2 wide; round corners are drawn with short straight lines.
                var distance = distanceFromOpening(new Vector2(x, y));
                var share = Math.Clamp(distance / 2, 0, 1);
                // Rises smoothly from 0 at the opening to the mask's 0.5 at a distance of 2; at a
                // distance of 1 it is 0.25.
                var expected = 0.5f * share * share * (3 - 2 * share);
                Assert.True(MathF.Abs(expected - ShadeAt(list, new Vector2(x, y))) < 0.03f, $"{mask.GetType().Name} at {x}, {y}");
            }
        }
    }

    private static float ShadeAt(DrawList list, Vector2 point)
    {
        var shade = 0f;
        var vertices = list.Vertices;
        var indices = list.Indices;
        for (var i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (vertices[indices[i]], vertices[indices[i + 1]], vertices[indices[i + 2]]);
            // Dividing by the signed area makes the weights right for either winding. A triangle
            // without area gives infinite or undefined weights, which fail the test below, so it
            // adds nothing.
            var area = Cross(b.Position - a.Position, c.Position - a.Position);
            var u = Cross(b.Position - point, c.Position - point) / area;
            var v = Cross(c.Position - point, a.Position - point) / area;
            if (u >= 0 && v >= 0 && u + v <= 1)
            {
                shade += u * a.Color.A + v * b.Color.A + (1 - u - v) * c.Color.A;
            }
        }

        return shade;
    }

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}

/*
 * Checks the vertices that images produce with patches, outlines, rings of shadows and gradients.
 * The tests build an image on a new page, call Draw to collect a frame's vertices, and compare
 * positions, colours or texture places. They come in groups of four, one to a quad, and later
 * quads lie on top of earlier ones. GetPixel turns such quads back into the pixel of the sheet
 * seen at a point, so a drawing can be judged without knowing how it was cut up.
 */
using System.Numerics;

namespace Quarn.Tests.Ui;

public sealed class ImageTests
{
    private readonly FrameLoop _loop = new();

    /// <summary>The sheet holds a body at (0, 0) and, at (200, 0), another face for the body's square from (30, 20) to (70, 60).</summary>
    [Theory]
    [InlineData(100, 100, 0)]
    [InlineData(200, 50, 0)]
    [InlineData(160, 130, 10)]
    public void APatchTakesThePlaceOfWhatItCoversWhateverTheImagesShape(float width, float height, int border)
    {
        // With a border of 10 the sprite is drawn in parts that stretch differently, so the patch
        // has to follow them.
        var sprite = new Sprite("body", new Texture("sheet", 300, 100), new Rect(0, 0, 100, 100), new Vector2(0.5f), new Edges(border));
        var image = Canvas.Create("Page").Object.AddChild("Actor", RectTransform.At(Alignment.MiddleCenter, width, height), new Image { Sprite = sprite });
        var before = Draw();
        image.Patch = new ImagePatch(new Rect(30, 20, 40, 40), new Rect(200, 0, 40, 40));
        var after = Draw();

        var patched = 0;
        // The samples are shares of the image's size measured from its middle, 34 each way, from
        // -0.495 to 0.495.
        for (var x = -0.495f; x < 0.5f; x += 0.03f)
        {
            for (var y = -0.495f; y < 0.5f; y += 0.03f)
            {
                var point = new Vector2(x * width, y * height);
                var pixel = GetPixel(before, point);
                // The patch spans 30 to 70 and 20 to 60, but its outer 4 pixels are expected to
                // show the body still.
                var isCovered = pixel is { X: > 34 and < 66, Y: > 24 and < 56 };
                patched += isCovered ? 1 : 0;
                // The other face begins at (200, 0) and the square it covers at (30, 20), which
                // makes the shift (170, -20).
                var expected = isCovered ? pixel + new Vector2(170, -20) : pixel;
                Assert.Equal(expected is null, GetPixel(after, point) is null);
                Assert.Equal(0, Vector2.Distance(expected ?? default, GetPixel(after, point) ?? default), 0.01f);
            }
        }

        // Makes sure that enough samples fell on the patch for the comparison to mean something.
        Assert.True(patched > 20);
    }

    [Fact]
    public void AnOutlineLiesBehindTheImageWithAGradientOfItsOwn()
    {
        var (red, blue) = (new Color(1, 0, 0), new Color(0, 0, 1));
        Canvas.Create("Page").Object.AddChild("Square", RectTransform.At(Alignment.MiddleCenter, 100, 100), new Image
        {
            Outline = new Outline(Color.White, 5, new Gradient(red, blue)),
        });

        var vertices = Draw();

        var (top, bottom) = (vertices.MaxBy(vertex => vertex.Position.Y), vertices.MinBy(vertex => vertex.Position.Y));
        // The outline adds 5 on both sides: 100 + 2 * 5. The image's own quad comes last and keeps
        // its white.
        Assert.Equal(110, top.Position.Y - bottom.Position.Y, 0.5f);
        Assert.Equal((red, blue), (top.Color, bottom.Color));
        Assert.All(vertices[^4..], vertex => Assert.Equal(Color.White, vertex.Color));
    }

    /// <summary>
    /// Rings grow by the increment: 4 + 6 + 8 = 18 shadows for three circles from 4 in steps of 2.
    /// No circles and one sample still give 2 shadows, and a distance of 900 is cut to 600.
    /// </summary>
    [Theory]
    [InlineData(1, 4, 2, 4, 10)]
    [InlineData(3, 4, 2, 18, 10)]
    [InlineData(0, 1, 0, 2, 10)]
    [InlineData(2, 4, 2, 10, 900)]
    public void RingsOfShadowsLieBehindTheImageAndReachAsFarAsTheyMay(int circles, int first, int increment, int shadows, float distance)
    {
        var square = Canvas.Create("Page").Object.AddChild("Square", RectTransform.At(Alignment.MiddleCenter, 100, 100), new Image { Color = Color.White.WithAlpha(0.5f) });
        // Drawn once without the effect, so that setting it must renew vertices that already
        // exist.
        Draw();
        square.GraphicEffect.GradientOutline = new(Color.Black, new Vector2(distance, -distance)) { CircleCount = circles, FirstSample = first, SampleIncrement = increment };

        var vertices = Draw();

        // The last quad is the image itself; the first corner of a shadow's quad minus that of the
        // image gives the shadow's offset.
        var offsets = vertices[..^4].Chunk(4).Select(quad => quad[0].Position - vertices[^4].Position).ToArray();
        Assert.Equal(shadows, offsets.Distinct().Count());
        Assert.Equal(MathF.Min(600, distance), offsets.Max(offset => offset.Length()), 0.01f);
        // Shadows take over the image's alpha of one half.
        Assert.All(vertices[..^4], vertex => Assert.Equal(Color.Black.WithAlpha(0.5f), vertex.Color));
        // Lists borrowed while drawing must all be back in the pool.
        Assert.Equal(0, UIVertexListPool.CountActive);
    }

    [Fact]
    public void AGradientKeepsItsColoursWhileItIsOff()
    {
        var (red, blue) = (new Color(1, 0, 0), new Color(0, 0, 1));
        var effect = Canvas.Create("Page").Object.AddChild("Square", RectTransform.At(Alignment.MiddleCenter, 100, 100), new Image()).GraphicEffect;

        // This stores the colours without switching the gradient on, so the image stays white
        // until GradientEnabled is set.
        effect.SetGradation(red, blue, Axis.Horizontal);
        Assert.All(Draw(), vertex => Assert.Equal(Color.White, vertex.Color));

        effect.GradientEnabled = true;
        Assert.Equal([red, red, blue, blue], Draw().OrderBy(vertex => vertex.Position.X).Select(vertex => vertex.Color));
    }

    private Vertex[] Draw()
    {
        var list = new DrawList();
        _loop.Draw(list);
        return list.Vertices.ToArray();
    }

    /// <summary>The pixel of the sheet that shows at a point, if any; nothing may be drawn twice.</summary>
    private static Vector2? GetPixel(Vertex[] vertices, Vector2 point)
    {
        // Corner 0 is the upper left and corner 3 the lower right. One edge of each pair counts
        // and the other doesn't, so a point on a seam belongs to one quad only.
        var found = vertices.Chunk(4).Where(quad =>
            point.X >= quad[0].Position.X && point.X < quad[3].Position.X && point.Y <= quad[0].Position.Y && point.Y > quad[3].Position.Y).ToArray();
        if (found is not [var only])
        {
            // Fails when two or more quads cover the point; with none there is no pixel to return.
            Assert.Empty(found);
            return null;
        }

        // The share of the way from corner 0 to corner 3, on both axes, carries over to the
        // texture coordinates, which the sheet's 300 by 100 turns into pixels.
        var share = (point - only[0].Position) / (only[3].Position - only[0].Position);
        return (only[0].Uv + (only[3].Uv - only[0].Uv) * share) * new Vector2(300, 100);
    }
}

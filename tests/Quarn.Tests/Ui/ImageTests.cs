using System.Numerics;

namespace Quarn.Tests.Ui;

public sealed class ImageTests
{
    private readonly FrameLoop _loop = new();

    /// <summary>The sheet holds a body at (0, 0) and, at (200, 0), another face for the body's square from (30, 20) to (70, 60).</summary>
    [Theory]
    [InlineData(100, 100, 0, 1)]
    [InlineData(200, 50, 0, 1)]
    [InlineData(160, 130, 10, 1)]
    [InlineData(100, 100, 0, 0.5f)]
    public void APatchTakesThePlaceOfWhatItCoversWhateverTheImagesShape(float width, float height, int border, float filled)
    {
        var sprite = new Sprite("body", new Texture("sheet", 300, 100), new Rect(0, 0, 100, 100), new Vector2(0.5f), new Edges(border));
        var image = Canvas.Create("Page").Object.AddChild("Actor", RectTransform.At(Alignment.MiddleCenter, width, height), new Image { Sprite = sprite, FillAmount = filled });
        var before = Draw();
        image.Patch = new ImagePatch(new Rect(30, 20, 40, 40), new Rect(200, 0, 40, 40));
        var after = Draw();

        var patched = 0;
        for (var x = -0.495f; x < 0.5f; x += 0.03f)
        {
            for (var y = -0.495f; y < 0.5f; y += 0.03f)
            {
                var point = new Vector2(x * width, y * height);
                var pixel = GetPixel(before, point);
                var isCovered = pixel is { X: > 34 and < 66, Y: > 24 and < 56 };
                patched += isCovered ? 1 : 0;
                var expected = isCovered ? pixel + new Vector2(170, -20) : pixel;
                Assert.Equal(expected is null, GetPixel(after, point) is null);
                Assert.Equal(0, Vector2.Distance(expected ?? default, GetPixel(after, point) ?? default), 0.01f);
            }
        }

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
        Assert.Equal(110, top.Position.Y - bottom.Position.Y, 0.01f);
        Assert.Equal((red, blue), (top.Color, bottom.Color));
        Assert.All(vertices[^4..], vertex => Assert.Equal(Color.White, vertex.Color));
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
        var found = vertices.Chunk(4).Where(quad =>
            point.X >= quad[0].Position.X && point.X < quad[3].Position.X && point.Y <= quad[0].Position.Y && point.Y > quad[3].Position.Y).ToArray();
        if (found is not [var only])
        {
            Assert.Empty(found);
            return null;
        }

        var share = (point - only[0].Position) / (only[3].Position - only[0].Position);
        return (only[0].Uv + (only[3].Uv - only[0].Uv) * share) * new Vector2(300, 100);
    }
}

/*
 * Checks the order in which sprites are drawn, which camera shows them and how the visible world
 * fits into windows of other shapes. Add gives each sprite a number and hides it in the red part
 * of its colour. DrawnNumbers runs a frame, draws it and reads the numbers back from the vertices,
 * so a test compares plain lists. The screen size is static, and Dispose sets it back for other
 * tests.
 */
using System.Numerics;

namespace Quarn.Tests.Drawing;

public sealed class CameraTests : IDisposable
{
    private static readonly Sprite Dot = new("dot", new Texture("dots", 4, 4), new Rect(0, 0, 4, 4), new Vector2(0.5f));

    private readonly FrameLoop _loop = new();
    private readonly DrawList _list = new();

    public void Dispose() => Screen.Size = Screen.ReferenceSize;

    [Fact]
    public void LayersComeBeforeOrdersBeforeDepthBeforeAge()
    {
        AddCamera();
        var group = new QuarnObject("group");
        group.AddComponent(new SortingGroup { SortingLayerName = "Light" });

        // Added out of order, so that age can't produce the result by chance. Only 5 and 6 are
        // alike in everything else, and there the older one lies behind. Greater depth is farther
        // back, but counts only within one layer and order: 7 is drawn after 6 despite its depth
        // of 2.
        Add(9, layer: "Front Base", depth: 5);
        Add(5, depth: 0);
        Add(6, depth: 0);
        Add(4, depth: 0.5f);
        Add(3, depth: 1);
        Add(7, order: 1, depth: 2);
        Add(2, order: -1);
        Add(1, layer: "Background");

        // Inside a group the layers only count among its members.
        Add(8, layer: "Background", parent: group);
        // The group as a whole stands on Light, between Default and Front Base. So 8 comes after 7
        // and before 9, though its own layer is Background.
        Add(10, layer: "Front Base", order: 1);

        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8, 9, 10], DrawnNumbers(null));
    }

    [Fact]
    public void AnOffScreenCameraShowsWhatStandsBelowItAndNobodyElseDoes()
    {
        AddCamera();
        var target = new RenderTarget("portrait", 64, 64);
        var stage = new QuarnObject("stage");
        stage.AddComponent(new Camera { Target = target });
        Add(1);
        Add(2, parent: stage);
        var hidden = Add(3);
        var destroyed = Add(4);
        // Both sprites live through a frame before one is hidden and the other destroyed, so a
        // renderer still remembered from then would show up.
        _loop.Step();
        hidden.ActiveSelf = false;
        destroyed.Destroy();

        Assert.Equal([1], DrawnNumbers(null));
        Assert.Equal([2], DrawnNumbers(target));
    }

    /// <summary>
    /// The world shown is 720 by 1280. A window of 1280 by 720 scales it by 0.5625 to a width of
    /// 405, and half of the remaining 875 is 437.5, cut to 437. One of 360 by 800 scales it by 0.5
    /// to a height of 640, with 80 left above and below.
    /// </summary>
    [Theory]
    [InlineData(720, 1280, 0, 0, 720, 1280)]
    [InlineData(1280, 720, 437, 0, 405, 720)]
    [InlineData(360, 800, 0, 80, 360, 640)]
    public void TheUprightPartOfAnyWindowShowsTheSameWorld(int width, int height, float x, float y, float shownWidth, float shownHeight)
    {
        Screen.Size = new Vector2(width, height);
        var camera = AddCamera();
        camera.Transform.Position = new Vector3(1000, -200, 0);

        // The camera looks at the middle: 1000 - 360 = 640 and -200 - 640 = -840. The opposite
        // corner is (1360, 440). The distances below leave room for rounding to whole pixels.
        Assert.Equal(new Rect(640, -840, 720, 1280), camera.Visible);
        Assert.InRange(Vector2.Distance(camera.ToScreen(new Vector2(640, -840)), new Vector2(x, y)), 0, 1.01f);
        Assert.InRange(Vector2.Distance(camera.ToScreen(new Vector2(1360, 440)), new Vector2(x + shownWidth, y + shownHeight)), 0, 1.01f);
        Assert.Same(camera, Camera.Main);
    }

    private static Camera AddCamera() => new QuarnObject("camera").AddComponent(new Camera { Background = null });

    private static QuarnObject Add(int number, string layer = "Default", int order = 0, float depth = 0, QuarnObject? parent = null)
    {
        var target = new QuarnObject($"sprite {number}", parent: parent);
        target.Transform.LocalPosition = new Vector3(0, 0, depth);
        target.AddComponent(new SpriteRenderer
        {
            Sprite = Dot,
            Color = new Color(number, 0, 0),
            SortingLayerName = layer,
            SortingOrder = order,
        });
        return target;
    }

    /// <summary>The sprites of one picture from back to front, known by their colour.</summary>
    private List<int> DrawnNumbers(RenderTarget? target)
    {
        _loop.Step();
        _loop.Draw(_list);
        var numbers = new List<int>();
        foreach (var batch in _list.Batches)
        {
            // A sprite takes six indices for its two triangles, so the first of each six is enough
            // to know it. Batches for another target are skipped; null stands for the window.
            for (var i = 0; batch.View.Target == target && i < batch.IndexCount; i += 6)
            {
                numbers.Add((int)_list.Vertices[_list.Indices[batch.FirstIndex + i]].Color.R);
            }
        }

        return numbers;
    }
}

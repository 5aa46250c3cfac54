using System.Numerics;
using Pelvane.Gloamvale.UI;
using Quarn;

namespace Gloamvale.Tests.Kit;

public class AspectRatioFitterTests
{
    [Theory]
    [InlineData(1080, 2400, false, 1080, 2113.92f)]
    [InlineData(1080, 1920, false, 1080, 1920)]
    [InlineData(1536, 2048, false, 1536, 2048)]
    [InlineData(1600, 2000, false, 1500, 2000)]
    [InlineData(2400, 1200, true, 1600, 1200)]
    [InlineData(0, 0, false, 0, 0)]
    public void TheElementFollowsItsParentWithinTheLimits(float width, float height, bool isLandscape, float fittedWidth, float fittedHeight)
    {
        var loop = new FrameLoop();
        var parent = new RectTransform { SizeDelta = new Vector2(90, 160) };
        var fitter = new QuarnObject("Parent", parent).AddChild("Child", new RectTransform(), new AspectRatioFitter());

        parent.SizeDelta = new Vector2(width, height);
        loop.Step();
        fitter.Orientation = isLandscape ? AspectRatioFitter.OrientationType.Landscape : AspectRatioFitter.OrientationType.Portrait;

        Assert.Equal(0, Vector2.Distance(new Vector2(fittedWidth, fittedHeight), fitter.RectTransform.Rect.Size), 0.01f);
    }
}

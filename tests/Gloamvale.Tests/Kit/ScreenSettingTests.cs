using System.Numerics;
using Pelvane.Gloamvale;
using Quarn;

namespace Gloamvale.Tests.Kit;

public sealed class ScreenSettingTests : IDisposable
{
    private readonly FrameLoop _loop = new();
    private readonly ScreenSetting _setting = new QuarnObject("Main", new RectTransform()).AddComponent(new ScreenSetting());

    public void Dispose() => (Screen.Size, Screen.TargetFrameRate) = (Screen.ReferenceSize, 60);

    [Theory]
    [InlineData(1080, 1920, 1, 1, 1280, 0, 0)]
    [InlineData(1080, 2160, 1, 0.889f, 1409.28f, 0, 0)]
    [InlineData(1080, 2400, 1, 0.8f, 1409.28f, 0, 0.0128f)]
    [InlineData(1080, 2000, 1, 0.96f, 1333.33f, 0, 0)]
    [InlineData(1536, 2048, 0.75f, 1, 1280, 0, 0)]
    [InlineData(1920, 1080, 0.3167f, 1, 1280, 0.289f, 0)]
    public void ViewportAndPanelsFollowTheWindow(int width, int height, float viewWidth, float viewHeight, float centredHeight, float left, float bottom)
    {
        var centred = _setting.Object.AddChild("Centred", RectTransform.At(Alignment.MiddleCenter, 1, 1), new KeepAspectRatio()).RectTransform;
        var stretched = _setting.Object.AddChild("Stretched", RectTransform.Fill(), new KeepAspectRatio()).RectTransform;

        Screen.Size = new Vector2(width, height);
        _loop.Step();

        Assert.Equal(0, Vector2.Distance(new Vector2(viewWidth, viewHeight), _setting.ViewPortSize), 0.001f);
        Assert.Equal(0, Vector2.Distance(new Vector2(720, centredHeight), centred.SizeDelta), 0.01f);
        Assert.Equal(0, Vector2.Distance(new Vector2(left, bottom), stretched.AnchorMin), 0.001f);
        Assert.Equal(0, Vector2.Distance(new Vector2(1 - left, 1 - bottom), stretched.AnchorMax), 0.001f);
    }

    [Theory]
    [InlineData(144, 1)]
    [InlineData(60, 1)]
    [InlineData(30, 2)]
    [InlineData(25, 3)]
    public void ALowerFrameRateLeavesStepsUndrawn(int fps, int stepsPerPicture)
    {
        _setting.SetFps(fps);

        Assert.Equal(stepsPerPicture, Enumerable.Range(0, 60).First(Screen.IsPictureDue));
    }
}

using System.Collections;
using PvCommon;
using PvCommon.UI.Controls;

namespace InGame;

/// <summary>Names the floor on a dark ground, and in a race compares the time with the best run.</summary>
public sealed partial class FloorTransitionView(bool isDay) : CommonView
{
    private const string FasterColor = "#00FF00";
    private const string SlowerColor = "#FF0000";
    private const float CoverTime = 0.4f;
    private const float PauseBeforeTexts = 0.2f;
    private const float TextsInTime = 0.6f;
    private const float UncoverTime = 0.7f;
    private const float TextsOutTime = 0.2f;

    public IEnumerator FadeIn(
        string floorName, int floorNumber, int floorCount, TimeSpan? elapsedTime, int? bestSeconds, Image sceneTransitionMask)
    {
        ShowFloor(floorName, floorNumber, floorCount);
        ShowTime(elapsedTime, bestSeconds);
        _texts.Alpha = 0;
        yield return _background.Fade(0, 1, CoverTime);
        yield return new WaitForSeconds(PauseBeforeTexts);
        sceneTransitionMask.Object.ActiveSelf = false;
        if (floorName.Length > 0)
        {
            yield return _texts.FadeAsync(1, TextsInTime);
        }
    }

    public IEnumerator FadeOut()
    {
        yield return _background.Fade(1, 0, UncoverTime);
        yield return _texts.FadeAsync(0, TextsOutTime);
    }

    private static string FormatDifference(int seconds)
    {
        var sign = seconds switch
        {
            > 0 => "+",
            < 0 => "-",
            _ => "",
        };
        var time = TimeSpan.FromSeconds(Math.Abs(seconds)).FormatDigital();
        return $"[ {sign}{time} ]".ToRichText(seconds > 0 ? SlowerColor : FasterColor);
    }

    private void ShowFloor(string floorName, int floorNumber, int floorCount)
    {
        _floorName.Content = floorName;
        _floorNumber.Content = $"{floorNumber}F <size=36>/ {floorCount}F</size>";
        var isDungeon = floorNumber > 0;
        _floorName.Object.ActiveSelf = isDungeon;
        _floorNumber.Object.ActiveSelf = isDungeon;

        // Without a name to read, the plain ground would be an empty screen for three seconds.
        if (!isDungeon)
        {
            _background.Sprite = AssetBundleAssetLoader.Load<Sprite>(BundlePath.GetBackgroundImagePath("vale", isDay));
            _background.Color = Color.White;
        }
    }

    private void ShowTime(TimeSpan? elapsedTime, int? bestSeconds)
    {
        _timeGroup.ActiveSelf = elapsedTime is not null;
        if (elapsedTime is not { } elapsed)
        {
            return;
        }

        _elapsedTime.Content = elapsed.FormatDigital();
        _difference.Object.ActiveSelf = bestSeconds >= 1;
        if (bestSeconds >= 1)
        {
            _difference.Content = FormatDifference((int)elapsed.TotalSeconds - bestSeconds.Value);
            _differenceMotion.Play(null);
        }
    }
}

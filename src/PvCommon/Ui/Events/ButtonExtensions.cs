using Quarn;

namespace PvCommon.UI.Controls;

public static class ButtonExtensions
{
    /// <summary>True when the button is pressed, false when it is let go.</summary>
    public static IObservable<bool> OnPressAsObservable(this Button button) =>
        (button.Object.GetComponent<PressTrigger>() ?? button.Object.AddComponent<PressTrigger>()).Pressed;
}

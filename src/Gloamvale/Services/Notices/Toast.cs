using PvCommon;

namespace Pelvane.Gloamvale;

/// <summary>A short text above everything else. It goes by itself and takes no input.</summary>
public sealed class Toast : QuarnBehaviour
{
    private const float ShownSeconds = 2;
    private const float FadeSeconds = 0.2f;
    private const float MostWidth = 672;
    private const float Margin = 32;
    private const int DrawOrder = 1100;

    /// <summary>Below the village's round buttons and a scene's Skip.</summary>
    private const float Top = 260;

    private readonly CanvasGroup _group = new() { Alpha = 0, BlocksPointer = false };
    private readonly Text _text = new() { MostLines = 2, Alignment = Alignment.MiddleCenter };
    private float _secondsLeft;

    private Toast()
    {
    }

    public static Toast Create()
    {
        var toast = new Toast();
        var panel = Canvas.Create("Toasts", drawOrder: DrawOrder).Object.AddChild(
            "Toast", RectTransform.At(Alignment.UpperCenter, 0, 0, 0, -Top), new Panel { Color = Palette.Ink, LineColor = Palette.Gold, Radius = 24 }).Object;
        panel.ActiveSelf = false;
        panel.AddComponent(toast._group);
        panel.AddChild("Text", RectTransform.Fill(new Edges(Margin, Margin, 0, 0)), toast._text);
        return panel.AddComponent(toast);
    }

    /// <summary>Replaces the text that is still shown.</summary>
    public void ShowToast(string toastString)
    {
        ConditionalDebug.Log($"ShowToast: {toastString}");
        Object.ActiveSelf = true;
        _text.Content = toastString;
        _secondsLeft = ShownSeconds + FadeSeconds;
        RectTransform.SetSize(Axis.Horizontal, MathF.Min(MostWidth, _text.PreferredWidth + 2 * Margin + 1));
        RectTransform.SetSize(Axis.Vertical, _text.PreferredHeight + Margin);
    }

    protected override void Update()
    {
        _secondsLeft -= Time.UnscaledDeltaTime;
        _group.Alpha = Math.Clamp(_group.Alpha + (_secondsLeft > 0 ? 1 : -1) * Time.UnscaledDeltaTime / FadeSeconds, 0, 1);
        Object.ActiveSelf = _group.Alpha > 0;
    }
}

using System.Numerics;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>A switch: a knob that slides to the right, onto green ground, while its toggle is on.</summary>
internal sealed class SwitchKnob(Toggle toggle) : QuarnBehaviour
{
    private const float Width = 76;
    private const float Height = 44;
    private const float PerSecond = 18;

    private Panel _track = null!;
    private Panel _knob = null!;
    private float _place;

    protected override void Awake()
    {
        Object.AddComponent(new LayoutElement { Width = new LayoutSize(Width), Height = new LayoutSize(Height) });
        _track = Object.AddComponent(new Panel { Radius = Height / 2, ReceivesPointer = false });
        _knob = Object.AddChild("Knob", RectTransform.At(Alignment.MiddleLeft, Height - 12, Height - 12, 6), new Panel
        {
            Color = Palette.Text,
            LineWidth = 0,
            Radius = Height / 2,
            ReceivesPointer = false,
        });
        _place = -1;
    }

    protected override void LateUpdate()
    {
        var wanted = toggle.IsOn ? 1 : 0;
        if (_place != wanted)
        {
            _place = _place < 0 || MathF.Abs(wanted - _place) < 0.01f ? wanted : _place + (wanted - _place) * (1 - MathF.Exp(-PerSecond * Time.UnscaledDeltaTime));
            _knob.RectTransform.AnchoredPosition = new Vector2(6 + _place * (Width - Height), 0);
            _track.Color = Color.Lerp(Palette.Ink, Palette.Green, _place);
        }
    }
}

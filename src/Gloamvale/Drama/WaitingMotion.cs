using System.Numerics;
using Pelvane.Drama.Views.Quarn;

namespace Pelvane.Gloamvale;

/// <summary>Lets the sign that waits for the reader bob up and down. It goes as soon as the reader goes on.</summary>
internal sealed class WaitingMotion : ElementStateGroup
{
    /// <summary>The state of a window once the reader has gone on from its line.</summary>
    public const string Read = "Read";

    private const float Height = 7;
    private const float Seconds = 0.9f;

    private float _time;
    private Vector2 _place;

    protected override void OnStateChanged(string state)
    {
        base.OnStateChanged(state);
        if (state == Read)
        {
            Object.ActiveSelf = false;
        }
    }

    protected override void Awake() => _place = RectTransform.AnchoredPosition;

    protected override void OnEnable() => _time = 0;

    protected override void Update()
    {
        _time += Time.UnscaledDeltaTime;
        RectTransform.AnchoredPosition = _place + new Vector2(0, Height * MathF.Abs(MathF.Sin(_time / Seconds * MathF.PI)));
    }
}

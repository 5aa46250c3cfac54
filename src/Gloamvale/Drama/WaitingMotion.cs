using System.Numerics;
using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>Lets a small sign bob up and down, from its place on.</summary>
internal sealed class WaitingMotion : QuarnBehaviour
{
    private const float Height = 7;
    private const float Seconds = 0.9f;

    private float _time;
    private Vector2 _place;

    protected override void Awake() => _place = RectTransform.AnchoredPosition;

    protected override void OnEnable() => _time = 0;

    protected override void Update()
    {
        _time += Time.UnscaledDeltaTime;
        RectTransform.AnchoredPosition = _place + new Vector2(0, Height * MathF.Abs(MathF.Sin(_time / Seconds * MathF.PI)));
    }
}

using System.Numerics;

namespace Pelvane.Gloamvale.UI;

/// <summary>Lets a small mark swell now and then, so that the eye finds it.</summary>
internal sealed class Pulse : QuarnBehaviour
{
    private const float PeriodSeconds = 1.8f;
    private const float Swell = 0.18f;

    protected override void Start()
    {
        var place = RectTransform;
        place.AnchoredPosition += place.SizeDelta * (new Vector2(0.5f) - place.Pivot);
        place.Pivot = new Vector2(0.5f);
    }

    protected override void Update()
    {
        var wave = MathF.Max(0, (float)Math.Sin(Time.GameTime / PeriodSeconds * Math.Tau));
        Transform.LocalScale = new Vector3(1 + Swell * wave * wave);
    }
}

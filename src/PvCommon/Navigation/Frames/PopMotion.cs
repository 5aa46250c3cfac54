using System.Numerics;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>Lets a window grow out of the control that opened it while it fades in.</summary>
internal sealed class PopMotion(CanvasGroup group) : QuarnBehaviour
{
    private const float SmallestScale = 0.8f;

    private Vector2 _origin;

    protected override void Awake() => _origin = Object.World.Events.Selected?.RectTransform.WorldBounds.Center ?? Vector2.Zero;

    protected override void LateUpdate()
    {
        var scale = SmallestScale + (1 - SmallestScale) * group.Alpha;
        if (scale != Transform.LocalScale.X)
        {
            Transform.LocalScale = new Vector3(scale, scale, 1);
            RectTransform.AnchoredPosition = _origin * (1 - scale);
        }
    }
}

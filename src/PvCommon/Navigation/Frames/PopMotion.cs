using System.Numerics;
using Quarn;

namespace PvCommon.UI.Frames;

/// <summary>Lets an element grow a little while it fades in.</summary>
internal sealed class PopMotion(CanvasGroup group) : QuarnBehaviour
{
    private const float SmallestScale = 0.92f;

    protected override void LateUpdate()
    {
        var scale = new Vector3(SmallestScale + (1 - SmallestScale) * group.Alpha);
        if (scale != Transform.LocalScale)
        {
            Transform.LocalScale = scale;
        }
    }
}

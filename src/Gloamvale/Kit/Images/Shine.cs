/*
 * Builds a fan of golden bars behind a picture and keeps it turning. AddBehind places the object
 * beside the frame under the same parent, Awake creates the bars once, and Update turns the whole
 * object, so the bars keep their angles to each other.
 */
using System.Numerics;

namespace Pelvane.Gloamvale.UI;

/// <summary>Golden rays that turn slowly behind something special.</summary>
internal sealed class Shine : QuarnBehaviour
{
    private const int Rays = 12;
    private const float Radius = 150;
    private const float TurnsPerSecond = 0.05f;

    /// <summary>Lets rays come from behind a picture's frame.</summary>
    public static Shine AddBehind(QuarnObject frame)
    {
        // The frame needs a Graphic and a parent. The last term moves from pivot to centre: a
        // pivot of 0 with a size of 100 adds 50.
        var place = frame.GetComponent<Graphic>()!.RectTransform;
        var shine = frame.Parent!.AddChild("Shine", new RectTransform
        {
            AnchorMin = place.AnchorMin,
            AnchorMax = place.AnchorMax,
            AnchoredPosition = place.AnchoredPosition + place.SizeDelta * (new Vector2(0.5f) - place.Pivot),
        }, new Shine());
        // Keeps a layout group on the parent from giving the rays a place of their own.
        shine.Object.AddComponent(new LayoutElement { IgnoreLayout = true });
        shine.Transform.SiblingIndex = 0;
        return shine;
    }

    protected override void Awake()
    {
        for (var i = 0; i < Rays; i++)
        {
            var ray = Object.AddChild("Ray", RectTransform.At(Alignment.MiddleCenter, i % 2 == 0 ? 18 : 10, 2 * Radius * (i % 2 == 0 ? 1 : 0.85f)), new Panel
            {
                Color = Palette.Gold.WithAlpha(0.3f),
                LineWidth = 0,
                Radius = 5,
                ReceivesPointer = false,
            });
            // Each bar crosses the centre and shows at both ends, so half a turn is enough: 12
            // bars stand 15 degrees apart, from 0 to 165.
            ray.Transform.LocalRotation = Turn(i / (2f * Rays));
        }
    }

    /// <summary>
    /// Scaling by the frame time keeps the speed independent of the frame rate; a full turn takes
    /// 20 seconds.
    /// </summary>
    protected override void Update() => Transform.LocalRotation *= Turn(Time.DeltaTime * TurnsPerSecond);

    private static Quaternion Turn(float turns) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, turns * MathF.Tau);
}

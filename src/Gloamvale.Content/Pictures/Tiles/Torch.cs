/*
 * Models a torch in clay, shapes its flame for one moment of the phase, and passes the clay to
 * WallLight.Hang, which paints it on the wall with an orange glow. Draw builds the fixed stick and
 * ironwork, and Flame adds the part that moves. The movement is made of sines that go through
 * whole rounds, so phase 1 looks like phase 0 and the animation closes without a jump.
 */
using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>A torch in an iron ring, and the light it throws on its wall.</summary>
internal static class Torch
{
    private static readonly Material Iron = new(Palette.Parse("#6B6A86")) { Metal = 0.4f };
    private static readonly Material Wood = new(Palette.Parse("#8C5A38"));
    private static readonly Material Outer = new(Palette.Parse("#FF7A2E")) { Flat = true };
    private static readonly Material Middle = new(Palette.Parse("#FFB93E")) { Flat = true };
    private static readonly Material Core = new(Palette.Parse("#FFF3B0")) { Flat = true };

    /// <param name="wall">The wall it hangs on.</param>
    /// <param name="phase">0 to 1 through one round of flickering.</param>
    public static Picture Draw(Picture wall, float phase)
    {
        var clay = new Clay();
        clay.Limb(Wood, new Vector3(0, 0.1f, 0), new Vector3(0, 0.25f, 0.05f), 0.025f, 0.035f);
        clay.Part().Ring(Iron, new Vector3(0, 0.24f, 0.045f), 0.042f, 0.014f);
        clay.Part().Box(Iron, new Vector3(0, 0.15f, -0.02f), new Vector3(0.05f, 0.03f, 0.02f), 0.01f);
        Flame(clay, new Vector3(0, 0.3f, 0.06f), phase);
        // The two sines keep this between 0.88 and 1.12; at phase 0.25 it is 1 + 0.07 - 0.05 =
        // 1.02.
        var flicker = 1 + 0.07f * MathF.Sin(phase * MathF.Tau) + 0.05f * MathF.Sin(phase * MathF.Tau * 3);
        return WallLight.Hang(wall, clay, new SKColor(255, 134, 54), flicker);
    }

    private static void Flame(Clay clay, Vector3 foot, float phase)
    {
        var sway = MathF.Sin(phase * MathF.Tau) * 0.03f;
        var height = 0.17f + 0.025f * MathF.Sin(phase * MathF.Tau * 2 + 1);
        Tongue(Outer, 0.075f, height, 0);
        // The tip of this side tongue leans against the sway of the others, so the flame changes
        // its shape instead of shifting as one.
        clay.Limb(Outer, foot + new Vector3(0.03f, 0.02f, 0), foot + new Vector3(0.055f - sway, height * 0.72f, 0), 0.045f, 0.006f, 0.03f);
        Tongue(Middle, 0.05f, height * 0.7f, 0.08f);
        Tongue(Core, 0.028f, height * 0.42f, 0.14f);

        // The foot stays in place while the tip sways; a larger near sets the brighter, smaller
        // tongues in front of the outer one.
        void Tongue(Material material, float width, float tall, float near) =>
            clay.Part().Limb(material, foot + new Vector3(0, near * 0.2f, near), foot + new Vector3(sway, tall, near), width, width * 0.1f);
    }
}

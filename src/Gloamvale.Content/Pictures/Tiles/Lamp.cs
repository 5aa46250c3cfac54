using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>A glowing crystal in an iron holder: it lights the walls whose pictures don't move, where a flame would look frozen.</summary>
internal static class Lamp
{
    private static readonly Material Iron = new(Palette.Parse("#5C5A78")) { Metal = 0.4f };

    /// <param name="wall">The wall it hangs on.</param>
    /// <param name="water">The colours that crystals grow in here.</param>
    public static Picture Draw(Picture wall, WaterColors water)
    {
        var clay = new Clay();
        clay.Crystal(new Material(Palette.Parse(water.Glint)) { Glow = 0.4f, Shade = Palette.Parse(water.Shallow) }, new Vector3(0, 0.32f, 0.05f), 0.078f, 0.16f, 6, 0.4f);
        clay.Part().Ring(Iron, new Vector3(0, 0.245f, 0.05f), 0.072f, 0.015f);
        clay.Part().Limb(Iron, new Vector3(0, 0.1f, 0), new Vector3(0, 0.18f, 0.05f), 0.018f, 0.03f);
        clay.Part().Box(Iron, new Vector3(0, 0.11f, -0.02f), new Vector3(0.05f, 0.03f, 0.02f), 0.01f);
        return WallLight.Hang(wall, clay, SKColor.Parse(water.Shallow));
    }
}

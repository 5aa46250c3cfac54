using System.Numerics;

namespace Gloamvale.Content.Pictures.Rendering;

/// <summary>What the rays found: for each sample the solid that was hit, how far away, and its colour.</summary>
internal sealed class Samples(int width, int height)
{
    public const short Nothing = -1;

    public int Width { get; } = width;
    public int Height { get; } = height;
    public short[] Group { get; } = Filled(width * height);
    public float[] Depth { get; } = new float[width * height];
    public Vector4[] Color { get; } = new Vector4[width * height];

    private static short[] Filled(int count)
    {
        var groups = new short[count];
        Array.Fill(groups, Nothing);
        return groups;
    }
}

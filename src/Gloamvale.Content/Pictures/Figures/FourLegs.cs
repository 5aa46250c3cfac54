using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>The legs of a beast, each pair of opposite ones stepping together.</summary>
/// <param name="Width">From the middle to each leg.</param>
/// <param name="Front">Where the front legs stand.</param>
/// <param name="Back">Where the hind legs stand.</param>
/// <param name="Height">Where the legs begin.</param>
internal sealed record FourLegs(float Width, float Front, float Back, float Height)
{
    public float Stride { get; init; } = 0.08f;
    public float Thickness { get; init; } = 0.07f;

    public void Shape(Clay clay, Pose pose, Material coat, Material paws)
    {
        foreach (var (x, z, phase) in (ReadOnlySpan<(float, float, float)>)[(-Width, Front, 0), (Width, Front, 0.5f), (-Width, Back, 0.5f), (Width, Back, 0)])
        {
            var (swing, lift) = MathF.SinCos((pose.Turn + phase) * MathF.Tau);
            var paw = new Vector3(x, Thickness * 0.56f + MathF.Max(0, lift) * Stride * 0.75f, z + swing * Stride);
            clay.Part().Limb(coat, new Vector3(x, Height + pose.Bob, z), paw, Thickness, Thickness * 0.62f);
            clay.Ball(paws, paw + new Vector3(0, -0.005f, 0.018f), new Vector3(0.72f, 0.54f, 0.92f) * Thickness, 0.02f);
        }
    }
}

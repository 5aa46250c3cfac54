using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Things;

/// <summary>The treasure box, and the jaws of those that only look like one.</summary>
internal static class Chest
{
    public static readonly Material Wood = new(Palette.Parse("#B4693A")) { Gloss = 0.15f };
    public static readonly Material Iron = new(Palette.Parse("#F2BE4B")) { Gloss = 0.6f, Metal = 0.25f };
    private static readonly Material Inside = new(Palette.Parse("#3A2238")) { Gloss = 0 };
    private static readonly Material Gold = new(Palette.Parse("#FFE27A")) { Glow = 0.4f, Gloss = 0.8f };

    /// <param name="open">0 is shut, 1 wide open.</param>
    public static Clay Shape(float open)
    {
        var clay = new Clay();
        Bottom(clay);
        if (open > 0)
        {
            clay.Part().Ball(Gold, new Vector3(0, 0.2f, 0), new Vector3(0.24f, 0.07f, 0.15f));
        }

        Lid(clay, open * 105);
        return clay;
    }

    public static void Bottom(Clay clay)
    {
        clay.Part().Box(Wood, new Vector3(0, 0.12f, 0), new Vector3(0.3f, 0.12f, 0.2f), 0.03f);
        clay.Carve(() => clay.Box(Inside, new Vector3(0, 0.22f, 0), new Vector3(0.25f, 0.12f, 0.15f), 0.02f));
        foreach (var x in (ReadOnlySpan<float>)[-0.21f, 0.21f])
        {
            clay.Part().Box(Iron, new Vector3(x, 0.12f, 0), new Vector3(0.032f, 0.125f, 0.212f), 0.015f);
        }
    }

    public static void Lid(Clay clay, float degrees)
    {
        // The hinge runs along the upper back edge.
        clay.In(Matrix4x4.CreateTranslation(0, 0, 0.2f) * Matrix4x4.CreateRotationX(-degrees * MathF.PI / 180) * Matrix4x4.CreateTranslation(0, 0.24f, -0.2f), () =>
        {
            clay.Part().Limb(Wood, new Vector3(-0.2f, 0.005f, 0), new Vector3(0.2f, 0.005f, 0), 0.2f, 0.2f);
            clay.Box(Wood, new Vector3(0, 0.02f, 0), new Vector3(0.3f, 0.06f, 0.2f), 0.03f, 0.04f);
            clay.Carve(() => clay.Box(Inside, new Vector3(0, -0.2f, 0), new Vector3(0.5f, 0.2f, 0.4f), 0));
            clay.Carve(() => clay.Box(Inside, new Vector3(0, 0, 0), new Vector3(0.25f, 0.1f, 0.15f), 0.03f));
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                clay.Carve(() => clay.Box(Wood, new Vector3(side * 0.5f, 0.1f, 0), new Vector3(0.2f, 0.4f, 0.4f), 0, 0.02f));
            }

            foreach (var x in (ReadOnlySpan<float>)[-0.21f, 0.21f])
            {
                clay.Part().Disc(Iron, new Vector3(x, 0.005f, 0), 0.212f, 0.032f, 0.012f, turn: new Vector3(0, 0, 90));
                clay.Carve(() => clay.Box(Iron, new Vector3(0, -0.2f, 0), new Vector3(0.5f, 0.2f, 0.4f), 0));
            }
            clay.Part().Box(Iron, new Vector3(0, 0.0f, 0.21f), new Vector3(0.05f, 0.055f, 0.02f), 0.015f);
        });
    }
}

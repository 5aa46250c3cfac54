using System.Numerics;

namespace Gloamvale.Content.Pictures.Rendering;

/// <summary>How a surface takes the light.</summary>
/// <param name="Color">Its colour in full light, 0 to 1 each.</param>
internal sealed record Material(Vector3 Color)
{
    /// <summary>Colour in the shade; derived from the lit one unless given.</summary>
    public Vector3? Shade { get; init; }

    /// <summary>Strength of the bright spot.</summary>
    public float Gloss { get; init; } = 0.25f;

    /// <summary>0 = lit like anything else, 1 = shines by itself.</summary>
    public float Glow { get; init; }

    /// <summary>Bands of sky and ground mirrored in the surface.</summary>
    public float Metal { get; init; }

    /// <summary>Below 1 the floor shows through. At 0 nothing is seen but what stands behind is hidden.</summary>
    public float Opacity { get; init; } = 1;

    /// <summary>Flat paint such as pupils, without light or shade.</summary>
    public bool Flat { get; init; }

    public static readonly Material Hidden = new(Vector3.Zero) { Opacity = 0 };
}

using System.Numerics;

namespace InGame;

/// <summary>How a body is drawn at one moment of a gesture.</summary>
/// <param name="Shift">From where the rules have it, in cells to the right and upwards.</param>
internal readonly record struct Posture(Vector2 Shift)
{
    /// <summary>Across and upwards, from the feet.</summary>
    public Vector2 Stretch { get; init; } = Vector2.One;

    /// <summary>Degrees, anticlockwise around the feet.</summary>
    public float Tilt { get; init; }

    /// <summary>A colour over the whole body; its alpha says how much.</summary>
    public Color Flash { get; init; }
}

using System.Numerics;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>How a figure stands in one picture. Angles are in degrees, lengths in floor cells.</summary>
internal readonly record struct Pose()
{
    /// <summary>Forwards on the ground and upwards; moves the picture, not the shape.</summary>
    public Vector2 Shift { get; init; }

    /// <summary>Height of the body above its usual place.</summary>
    public float Bob { get; init; }
    public float Lean { get; init; }
    public float Twist { get; init; }

    public float Nod { get; init; }
    public float HeadTurn { get; init; }
    public float HeadTilt { get; init; }

    /// <summary>0 hangs down, 90 points forwards, 180 upwards.</summary>
    public Sides Arms { get; init; }

    /// <summary>Away from the body.</summary>
    public Sides ArmsOut { get; init; } = 22;
    public Sides Legs { get; init; }
    public Sides Lift { get; init; }

    /// <summary>Wings, ears, tails and cloth: -1 to 1.</summary>
    public float Flap { get; init; }
    public float Sway { get; init; }
    public float Roll { get; init; }
    public float Open { get; init; }

    /// <summary>Falls over backwards by this angle.</summary>
    public float Fall { get; init; }
    public Vector2 Stretch { get; init; } = Vector2.One;
    public Face Face { get; init; }
}

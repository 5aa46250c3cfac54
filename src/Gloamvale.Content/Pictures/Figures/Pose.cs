using System.Numerics;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>How a figure stands in one picture. Angles are in degrees, lengths in floor cells.</summary>
internal readonly record struct Pose()
{
    /// <summary>Height off the ground; moves the picture, not the shape.</summary>
    public float Hop { get; init; }

    /// <summary>Height of the body above its usual place.</summary>
    public float Bob { get; init; }
    public float Lean { get; init; }
    public float Twist { get; init; }

    /// <summary>Tips the whole figure over onto its face, or below 0 onto its back.</summary>
    public float Fall { get; init; }

    public float Nod { get; init; }
    public float HeadTurn { get; init; }
    public float HeadTilt { get; init; }

    /// <summary>0 hangs down, 90 points forwards, 180 upwards.</summary>
    public Sides Arms { get; init; }

    /// <summary>How far what the right hand holds is turned forwards; 180 prolongs the arm.</summary>
    public float Wrist { get; init; } = 78;

    /// <summary>Away from the body.</summary>
    public Sides ArmsOut { get; init; } = 22;
    public Sides Legs { get; init; }
    public Sides Lift { get; init; }

    /// <summary>Beat of wings, ears and cloth, -1 to 1.</summary>
    public float Flap { get; init; }

    /// <summary>Slow sideways swing of tails, tufts and stems, -1 to 1.</summary>
    public float Sway { get; init; }

    /// <summary>Progress of a rolling, crawling or waving body, in turns.</summary>
    public float Turn { get; init; }

    /// <summary>How far a mouth, lid or fist is open, 0 to 1.</summary>
    public float Open { get; init; }

    /// <summary>Across and upwards.</summary>
    public Vector2 Stretch { get; init; } = Vector2.One;
    public Face Face { get; init; }
    public Prop Prop { get; init; }

    public static Pose Lerp(in Pose a, in Pose b, float t) => new()
    {
        Hop = float.Lerp(a.Hop, b.Hop, t),
        Bob = float.Lerp(a.Bob, b.Bob, t),
        Lean = float.Lerp(a.Lean, b.Lean, t),
        Twist = float.Lerp(a.Twist, b.Twist, t),
        Fall = float.Lerp(a.Fall, b.Fall, t),
        Nod = float.Lerp(a.Nod, b.Nod, t),
        HeadTurn = float.Lerp(a.HeadTurn, b.HeadTurn, t),
        HeadTilt = float.Lerp(a.HeadTilt, b.HeadTilt, t),
        Arms = Sides.Lerp(a.Arms, b.Arms, t),
        ArmsOut = Sides.Lerp(a.ArmsOut, b.ArmsOut, t),
        Wrist = float.Lerp(a.Wrist, b.Wrist, t),
        Legs = Sides.Lerp(a.Legs, b.Legs, t),
        Lift = Sides.Lerp(a.Lift, b.Lift, t),
        Flap = float.Lerp(a.Flap, b.Flap, t),
        Sway = float.Lerp(a.Sway, b.Sway, t),
        Turn = float.Lerp(a.Turn, b.Turn, t),
        Open = float.Lerp(a.Open, b.Open, t),
        Stretch = Vector2.Lerp(a.Stretch, b.Stretch, t),
        Face = t < 0.5f ? a.Face : b.Face,
        Prop = t < 0.5f ? a.Prop : b.Prop,
    };
}

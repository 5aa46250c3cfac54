using System.Numerics;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>The joints of a two-legged body in one pose: spaces to put shapes and held things into.</summary>
internal sealed record Biped(Pose Pose)
{
    public float Hip { get; init; } = 0.23f;
    public float Shoulder { get; init; } = 0.47f;
    public float Neck { get; init; } = 0.52f;
    public float ShoulderWidth { get; init; } = 0.15f;
    public float HipWidth { get; init; } = 0.085f;

    /// <summary>Heads look up a little, so that the camera above sees their faces.</summary>
    public float LookUp { get; init; } = 12;

    public Matrix4x4 Trunk => Matrix4x4.CreateTranslation(0, -Hip, 0) * Clay.Turn(new Vector3(Pose.Lean, Pose.Twist, 0))
        * Matrix4x4.CreateTranslation(0, Hip + Pose.Bob, 0);

    public Matrix4x4 Head => Clay.Turn(new Vector3(Pose.Nod - LookUp - Pose.Lean * 0.6f, Pose.HeadTurn, Pose.HeadTilt))
        * Matrix4x4.CreateTranslation(0, Neck, 0) * Trunk;

    /// <summary>The arm hangs from the origin down the y axis; its front is z.</summary>
    public Matrix4x4 Arm(bool right)
    {
        var (swing, outwards) = right ? (Pose.Arms.Right, -Pose.ArmsOut.Right) : (Pose.Arms.Left, Pose.ArmsOut.Left);
        return Clay.Turn(new Vector3(0, 0, outwards)) * Clay.Turn(new Vector3(-swing, 0, 0))
            * Matrix4x4.CreateTranslation(right ? -ShoulderWidth : ShoulderWidth, Shoulder, 0) * Trunk;
    }

    /// <summary>The leg hangs from the origin down to the ground.</summary>
    public Matrix4x4 Leg(bool right)
    {
        var (swing, lift) = right ? (Pose.Legs.Right, Pose.Lift.Right) : (Pose.Legs.Left, Pose.Lift.Left);
        return Clay.Turn(new Vector3(-swing, 0, 0)) * Matrix4x4.CreateTranslation(right ? -HipWidth : HipWidth, Hip + lift + Pose.Bob, 0);
    }
}

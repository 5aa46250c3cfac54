using System.Numerics;
using Gloamvale.Content.Pictures.Marching;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>The joints of a two-legged body: shapes are put down relative to them and follow its pose.</summary>
internal sealed record Biped(Clay Clay, Pose Pose)
{
    public float Hip { get; init; } = 0.22f;
    public float Chest { get; init; } = 0.38f;
    public float Neck { get; init; } = 0.51f;
    public float ShoulderWidth { get; init; } = 0.15f;
    public float HipWidth { get; init; } = 0.085f;

    /// <summary>Heads look up a little, so that the camera above sees their faces.</summary>
    public float LookUp { get; init; } = 12;

    private Matrix4x4 Trunk => Matrix4x4.CreateTranslation(0, -Hip, 0) * Clay.Turn(new Vector3(Pose.Lean, Pose.Twist, 0))
        * Matrix4x4.CreateTranslation(0, Hip + Pose.Bob, 0);

    public void InTrunk(Action build) => Clay.In(Trunk, build);

    public void InHead(Action build) => Clay.In(Head, build);

    /// <summary>The arm hangs from the origin down the y axis; its front is z.</summary>
    public void InArm(bool right, Action build) => Clay.In(Arm(right), build);

    public void InLeg(bool right, Action build)
    {
        var side = right ? -1 : 1;
        var (swing, lift) = right ? (Pose.Legs.Right, Pose.Lift.Right) : (Pose.Legs.Left, Pose.Lift.Left);
        Clay.In(Clay.Turn(new Vector3(-swing, 0, 0)) * Matrix4x4.CreateTranslation(side * HipWidth, Hip + lift + MathF.Min(Pose.Bob, 0), 0), build);
    }

    public Matrix4x4 Head => Clay.Turn(new Vector3(Pose.Nod - LookUp - Pose.Lean * 0.6f, Pose.HeadTurn, Pose.HeadTilt))
        * Matrix4x4.CreateTranslation(0, Neck, 0) * Trunk;

    public Matrix4x4 Arm(bool right)
    {
        var (swing, outwards) = right ? (Pose.Arms.Right, -Pose.ArmsOut.Right) : (Pose.Arms.Left, Pose.ArmsOut.Left);
        return Clay.Turn(new Vector3(0, 0, outwards)) * Clay.Turn(new Vector3(-swing, 0, 0))
            * Matrix4x4.CreateTranslation(right ? -ShoulderWidth : ShoulderWidth, Chest + 0.08f, 0) * Trunk;
    }
}

using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>More quicksilver than one puddle can hold, under a crown that slips.</summary>
internal sealed class QuicksilverKing() : Figure("enemy_40")
{
    private static readonly MetalSlime Subject = new();

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Hopping();

    public override void Shape(Clay clay, Pose pose) => clay.In(Matrix4x4.CreateScale(1.45f), () =>
    {
        Subject.Shape(clay, pose);
        clay.In(Matrix4x4.CreateTranslation(0, -0.43f, 0.04f) * Matrix4x4.CreateScale(0.5f) * Clay.Turn(new Vector3(0, 0, 6 + pose.Sway * 6))
            * Matrix4x4.CreateTranslation(pose.Sway * 0.01f, 0.31f, 0), () => Things.Hats.All[5](clay));
    });
}

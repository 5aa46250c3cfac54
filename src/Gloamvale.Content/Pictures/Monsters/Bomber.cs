using System.Numerics;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Marching;

namespace Gloamvale.Content.Pictures.Monsters;

/// <summary>A short temper on two feet. Its fuse burns by itself, as a sprite of its own.</summary>
internal sealed class Bomber(string name = "enemy_15") : Figure(name)
{
    private static readonly Material Iron = new(Palette.Parse("#4A4770")) { Gloss = 0.95f, Shade = Palette.Parse("#2A2348") };
    private static readonly Material Brass = new(Palette.Parse("#F2BE4B")) { Metal = 0.3f, Gloss = 0.7f };
    private static readonly Material Boot = new(Palette.Parse("#E2573F")) { Gloss = 0.4f };
    private static readonly Material Glare = new(Palette.Parse("#FFE98A")) { Flat = true };

    public override IReadOnlyList<Motion> Motions { get; } = CreatureMotions.Rolling();

    public override Vector3? Fuse(Pose pose) => Vector3.Transform(new Vector3(0, 0.66f, 0), Tilt(pose));

    public override void Shape(Clay clay, Pose pose)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var swing = side > 0 ? pose.Legs.Left : pose.Legs.Right;
            clay.Part().Ball(Boot, new Vector3(side * 0.12f, 0.045f + MathF.Max(0, swing) * 0.0012f, 0.03f + swing * 0.003f), new Vector3(0.085f, 0.05f, 0.12f));
        }
        clay.In(Tilt(pose), () =>
        {
            clay.Part().Ball(Iron, new Vector3(0, 0.32f, 0), 0.26f);
            clay.Paint(() =>
            {
                foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                {
                    var tall = pose.Face is Face.Asleep or Face.Hurt ? 0.012f : 0.055f;
                    clay.Ball(Glare, new Vector3(side * 0.095f, 0.33f, 0.24f), new Vector3(0.05f, tall, 0.14f), turn: new Vector3(0, 0, pose.Face is Face.Asleep ? 0 : side * 26));
                }
                clay.Box(Glare, new Vector3(0, 0.22f, 0.24f), new Vector3(0.075f, 0.01f + pose.Open * 0.02f, 0.14f), 0.008f);
            });
            clay.Part().Disc(Brass, new Vector3(0, 0.58f, 0), 0.085f, 0.04f, 0.015f);
            clay.Part().Limb(Things.Paints.Bone, new Vector3(0, 0.6f, 0), new Vector3(0, 0.66f, 0), 0.022f, 0.02f);
        });
    }

    private static Matrix4x4 Tilt(Pose pose) => Matrix4x4.CreateTranslation(0, -0.32f, 0)
        * Clay.Turn(new Vector3(pose.Lean, pose.Twist, pose.HeadTilt)) * Matrix4x4.CreateTranslation(0, 0.32f + pose.Bob, 0);
}

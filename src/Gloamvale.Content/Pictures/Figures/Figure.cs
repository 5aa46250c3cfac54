using System.Numerics;
using System.Runtime.CompilerServices;
using Gloamvale.Content.Pictures.Rendering;

namespace Gloamvale.Content.Pictures.Figures;

/// <summary>A character or monster: a shape that follows a pose, and the movements it knows.</summary>
/// <param name="name">Its name among the sprites, such as "enemy_04".</param>
/// <param name="source">The code file that describes it; the pictures are drawn again when it changes.</param>
internal abstract class Figure(string name, [CallerFilePath] string source = "")
{
    public string Name { get; } = name;
    public string Source { get; } = source;
    public string Asset => AssetOf(Name);
    public abstract IReadOnlyList<Motion> Motions { get; }

    /// <summary>How finely it is drawn.</summary>
    public virtual float PixelsPerCell => 120;

    /// <summary>Puts the figure down, standing on the ground and facing south.</summary>
    public abstract void Shape(Clay clay, Pose pose);

    public virtual Gear? Gear(Pose pose) => null;

    /// <summary>Where a burning fuse sits, for those that carry one as a sprite of its own.</summary>
    public virtual Vector3? Fuse(Pose pose) => null;

    public static string AssetOf(string name) => $"kinemora/{name}/prefab/{name}_{name}";

    /// <summary>From the figure's own space into the scene.</summary>
    /// <param name="pose">Its pose.</param>
    /// <param name="facing">Eighths of a turn, clockwise from south.</param>
    public static Matrix4x4 Place(Pose pose, float facing)
    {
        var fall = pose.Fall * MathF.PI / 180;
        return Matrix4x4.CreateTranslation(0, -0.25f, 0)
            * Matrix4x4.CreateRotationX(fall)
            * Matrix4x4.CreateTranslation(0, 0.25f * MathF.Cos(fall) + 0.17f * MathF.Abs(MathF.Sin(fall)), 0)
            * Matrix4x4.CreateRotationY(-facing * MathF.PI / 4);
    }
}

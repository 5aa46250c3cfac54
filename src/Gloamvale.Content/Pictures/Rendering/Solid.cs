using System.Numerics;

namespace Gloamvale.Content.Pictures.Rendering;

/// <summary>One elementary shape, placed in the scene. It tells how far several points at once are from its surface.</summary>
internal sealed class Solid
{
    public required SolidKind Kind { get; init; }
    public required Material Material { get; init; }

    /// <summary>Solids of one group melt into each other; between groups there is an edge.</summary>
    public required int Group { get; init; }

    /// <summary>How softly this solid melts into the ones before it.</summary>
    public float Melt { get; init; }

    public bool Carves { get; init; }

    /// <summary>
    /// An ellipsoid or box: half its size along each axis. A round cone: its lower and upper radius, and the height between
    /// them. A disc: radius and half height. A ring: radius, and half the thickness. A hull has its faces instead.
    /// </summary>
    public Vector3 Size { get; init; }
    public float Rounding { get; init; }

    /// <summary>Faces of a hull: outward normal and distance from its centre.</summary>
    public Vector4[] Faces { get; init; } = [];

    /// <summary>From the scene into the solid's own space: turn and shift, never scale.</summary>
    public required Matrix4x4 ToLocal { get; init; }
    public required Vector3 Center { get; init; }
    public required float Radius { get; init; }

    public Vector<float> Distance(in Points scene)
    {
        var m = ToLocal;
        var x = scene.X * m.M11 + scene.Y * m.M21 + scene.Z * m.M31 + new Vector<float>(m.M41);
        var y = scene.X * m.M12 + scene.Y * m.M22 + scene.Z * m.M32 + new Vector<float>(m.M42);
        var z = scene.X * m.M13 + scene.Y * m.M23 + scene.Z * m.M33 + new Vector<float>(m.M43);
        return Kind switch
        {
            SolidKind.Ellipsoid => Ellipsoid(x, y, z),
            SolidKind.RoundCone => RoundCone(x, y, z),
            SolidKind.Box => Box(x, y, z),
            SolidKind.Disc => Disc(x, y, z),
            SolidKind.Ring => Length(Length(x, z) - new Vector<float>(Size.X), y) - new Vector<float>(Size.Y),
            _ => Hull(x, y, z),
        };
    }

    private Vector<float> Ellipsoid(Vector<float> x, Vector<float> y, Vector<float> z)
    {
        x *= 1 / Size.X;
        y *= 1 / Size.Y;
        z *= 1 / Size.Z;
        var inner = Length(x, y, z);
        var outer = Length(x * (1 / Size.X), y * (1 / Size.Y), z * (1 / Size.Z));
        return inner * (inner - Vector<float>.One) / Vector.Max(outer, new Vector<float>(1e-6f));
    }

    // Two balls of radius Size.X at the origin and Size.Y at height Size.Z, and the cone between them.
    private Vector<float> RoundCone(Vector<float> x, Vector<float> y, Vector<float> z)
    {
        var (lower, upper, height) = (Size.X, Size.Y, Size.Z);
        var slope = Math.Clamp((lower - upper) / height, -0.999f, 0.999f);
        var side = MathF.Sqrt(1 - slope * slope);
        var across = Length(x, z);
        var along = y * side - across * slope;
        var flank = across * side + y * slope - new Vector<float>(lower);
        var bottom = Length(across, y) - new Vector<float>(lower);
        var top = Length(across, y - new Vector<float>(height)) - new Vector<float>(upper);
        var result = Vector.ConditionalSelect(Vector.GreaterThan(along, new Vector<float>(side * height)), top, flank);
        return Vector.ConditionalSelect(Vector.LessThan(along, Vector<float>.Zero), bottom, result);
    }

    private Vector<float> Box(Vector<float> x, Vector<float> y, Vector<float> z)
    {
        x = Vector.Abs(x) - new Vector<float>(Size.X - Rounding);
        y = Vector.Abs(y) - new Vector<float>(Size.Y - Rounding);
        z = Vector.Abs(z) - new Vector<float>(Size.Z - Rounding);
        var zero = Vector<float>.Zero;
        return Length(Vector.Max(x, zero), Vector.Max(y, zero), Vector.Max(z, zero))
            + Vector.Min(Vector.Max(x, Vector.Max(y, z)), zero) - new Vector<float>(Rounding);
    }

    private Vector<float> Disc(Vector<float> x, Vector<float> y, Vector<float> z)
    {
        var across = Length(x, z) - new Vector<float>(Size.X - Rounding);
        var up = Vector.Abs(y) - new Vector<float>(Size.Y - Rounding);
        var zero = Vector<float>.Zero;
        return Length(Vector.Max(across, zero), Vector.Max(up, zero))
            + Vector.Min(Vector.Max(across, up), zero) - new Vector<float>(Rounding);
    }

    private Vector<float> Hull(Vector<float> x, Vector<float> y, Vector<float> z)
    {
        var result = new Vector<float>(-1e6f);
        foreach (var face in Faces)
        {
            result = Vector.Max(result, x * face.X + y * face.Y + z * face.Z - new Vector<float>(face.W));
        }

        return result - new Vector<float>(Rounding);
    }

    private static Vector<float> Length(Vector<float> a, Vector<float> b) => Vector.SquareRoot(a * a + b * b);

    private static Vector<float> Length(Vector<float> a, Vector<float> b, Vector<float> c) =>
        Vector.SquareRoot(a * a + b * b + c * c);
}

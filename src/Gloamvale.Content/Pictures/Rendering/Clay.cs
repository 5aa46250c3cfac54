using System.Numerics;

namespace Gloamvale.Content.Pictures.Rendering;

/// <summary>
/// What figures are made of: solids put down one after the other in nested spaces.
/// One unit is the edge of a floor cell; x points east, y up and z south.
/// </summary>
internal sealed class Clay
{
    private readonly Stack<Matrix4x4> _spaces = new([Matrix4x4.Identity]);
    private bool _carving;
    private bool _painting;
    private int _group;

    public List<Solid> Solids { get; } = [];

    /// <summary>Volumes that colour whatever surface of their group lies inside them.</summary>
    public List<Solid> Paints { get; } = [];

    /// <summary>Stretches the finished figure across and upwards, from the ground.</summary>
    public Vector2 Stretch { get; set; } = Vector2.One;

    public Matrix4x4 Space => _spaces.Peek();

    /// <summary>Begins a group: what follows keeps an edge towards what went before.</summary>
    public Clay Part()
    {
        _group++;
        return this;
    }

    public void In(Matrix4x4 space, Action build)
    {
        _spaces.Push(space * Space);
        build();
        _spaces.Pop();
    }

    public void At(Vector3 place, Action build) => In(Matrix4x4.CreateTranslation(place), build);

    public void Carve(Action build)
    {
        _carving = true;
        build();
        _carving = false;
    }

    public void Paint(Action build)
    {
        _painting = true;
        build();
        _painting = false;
    }

    public void Ball(Material material, Vector3 center, float radius, float melt = 0) =>
        Ball(material, center, new Vector3(radius), melt);

    public void Ball(Material material, Vector3 center, Vector3 radii, float melt = 0, Vector3 turn = default) =>
        Add(SolidKind.Ellipsoid, material, Turn(turn) * Matrix4x4.CreateTranslation(center), radii,
            MathF.Max(radii.X, MathF.Max(radii.Y, radii.Z)), melt);

    /// <summary>A limb, horn or lock of hair: thick at one end, thin at the other.</summary>
    public void Limb(Material material, Vector3 from, Vector3 to, float fromRadius, float toRadius, float melt = 0)
    {
        var axis = to - from;
        var length = MathF.Max(axis.Length(), 1e-4f);
        Add(SolidKind.RoundCone, material, Upwards(axis / length) * Matrix4x4.CreateTranslation(from),
            new Vector3(fromRadius, toRadius, length), length / 2 + MathF.Max(fromRadius, toRadius), melt, new Vector3(0, length / 2, 0));
    }

    /// <summary>A limb through several points.</summary>
    public void Chain(Material material, ReadOnlySpan<(Vector3 Place, float Radius)> points, float melt)
    {
        for (var i = 1; i < points.Length; i++)
        {
            Limb(material, points[i - 1].Place, points[i].Place, points[i - 1].Radius, points[i].Radius, melt);
        }
    }

    public void Box(Material material, Vector3 center, Vector3 half, float rounding, float melt = 0, Vector3 turn = default) =>
        Add(SolidKind.Box, material, Turn(turn) * Matrix4x4.CreateTranslation(center), half, half.Length(), melt, rounding: rounding);

    /// <summary>A flat cylinder that lies on the ground unless turned.</summary>
    public void Disc(Material material, Vector3 center, float radius, float halfHeight, float rounding, float melt = 0, Vector3 turn = default) =>
        Add(SolidKind.Disc, material, Turn(turn) * Matrix4x4.CreateTranslation(center), new Vector3(radius, halfHeight, 0),
            MathF.Sqrt(radius * radius + halfHeight * halfHeight), melt, rounding: rounding);

    public void Ring(Material material, Vector3 center, float radius, float thickness, float melt = 0, Vector3 turn = default) =>
        Add(SolidKind.Ring, material, Turn(turn) * Matrix4x4.CreateTranslation(center), new Vector3(radius, thickness, 0),
            radius + thickness, melt);

    /// <summary>A convex plate seen from the front: wings, fins, blades. Corners run counter-clockwise.</summary>
    public void Plate(Material material, Matrix4x4 space, ReadOnlySpan<Vector2> corners, float halfThickness, float rounding = 0.005f, float melt = 0)
    {
        var center = Vector2.Zero;
        foreach (var corner in corners)
        {
            center += corner / corners.Length;
        }

        var faces = new List<Vector4> { new(0, 0, 1, halfThickness - rounding), new(0, 0, -1, halfThickness - rounding) };
        var reach = 0f;
        for (var i = 0; i < corners.Length; i++)
        {
            var edge = corners[(i + 1) % corners.Length] - corners[i];
            var normal = Vector2.Normalize(new Vector2(edge.Y, -edge.X));
            faces.Add(new Vector4(normal, 0, Vector2.Dot(normal, corners[i] - center) - rounding));
            reach = MathF.Max(reach, (corners[i] - center).Length());
        }
        Add(SolidKind.Hull, material, Matrix4x4.CreateTranslation(new Vector3(center, 0)) * space, default, reach + halfThickness, melt,
            rounding: rounding, faces: [.. faces]);
    }

    /// <summary>A pointed crystal with flat sides, standing upright unless turned.</summary>
    public void Crystal(Material material, Vector3 center, float radius, float halfHeight, int sides, float shoulder, float melt = 0, Vector3 turn = default)
    {
        var faces = new List<Vector4>();
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.25f) * MathF.Tau / sides);
            faces.Add(new Vector4(cos, 0, sin, radius));
            foreach (var up in (ReadOnlySpan<float>)[1, -1])
            {
                // The slanted faces meet in the tip and cut the sides at the shoulder's height.
                var slant = Vector3.Normalize(new Vector3(cos * halfHeight * (1 - shoulder), up * radius, sin * halfHeight * (1 - shoulder)));
                faces.Add(new Vector4(slant, MathF.Abs(slant.Y) * halfHeight));
            }
        }
        Add(SolidKind.Hull, material, Turn(turn) * Matrix4x4.CreateTranslation(center), default, MathF.Max(halfHeight, radius * 1.3f), melt, faces: [.. faces]);
    }

    /// <summary>A blade with a ridge along its middle, from the origin upwards to its point.</summary>
    public void Blade(Material material, float length, float halfWidth, float halfThickness, float point)
    {
        var faces = new List<Vector4> { new(0, -1, 0, 0) };
        foreach (var x in (ReadOnlySpan<int>)[-1, 1])
        {
            foreach (var z in (ReadOnlySpan<int>)[-1, 1])
            {
                var flank = Vector3.Normalize(new Vector3(x * halfThickness, 0, z * halfWidth));
                faces.Add(new Vector4(flank, MathF.Abs(flank.X) * halfWidth));
            }
            var tip = Vector3.Normalize(new Vector3(x * point, halfWidth, 0));
            faces.Add(new Vector4(tip, tip.Y * length));
        }
        var middle = new Vector3(0, length / 2, 0);
        Add(SolidKind.Hull, material, Matrix4x4.Identity, default, length / 2 + halfWidth, 0, middle, faces: [.. faces]);
    }

    public static Matrix4x4 Turn(Vector3 degrees) =>
        Matrix4x4.CreateRotationZ(degrees.Z * MathF.PI / 180)
        * Matrix4x4.CreateRotationX(degrees.X * MathF.PI / 180)
        * Matrix4x4.CreateRotationY(degrees.Y * MathF.PI / 180);

    private static Matrix4x4 Upwards(Vector3 axis)
    {
        var side = Vector3.Normalize(Vector3.Cross(MathF.Abs(axis.X) < 0.9f ? Vector3.UnitX : Vector3.UnitZ, axis));
        var third = Vector3.Cross(side, axis);
        return new Matrix4x4(
            side.X, side.Y, side.Z, 0,
            axis.X, axis.Y, axis.Z, 0,
            third.X, third.Y, third.Z, 0,
            0, 0, 0, 1);
    }

    private void Add(SolidKind kind, Material material, Matrix4x4 place, Vector3 size, float radius, float melt,
        Vector3 middle = default, float rounding = 0, Vector4[]? faces = null)
    {
        var space = place * Space;
        // Spaces may be scaled evenly; the solid takes the scale over into its measures.
        var scale = new Vector3(space.M11, space.M12, space.M13).Length();
        var rigid = Matrix4x4.CreateScale(1 / scale) * space;
        Matrix4x4.Invert(rigid, out var toLocal);
        (_painting ? Paints : Solids).Add(new Solid
        {
            Kind = kind,
            Material = material,
            Group = _group,
            Carves = _carving,
            Melt = melt * scale,
            Size = size * scale,
            Rounding = rounding * scale,
            Faces = faces is null ? [] : [.. faces.Select(face => face with { W = face.W * scale })],
            ToLocal = toLocal,
            Center = Vector3.Transform(middle, space),
            Radius = radius * scale,
        });
    }
}

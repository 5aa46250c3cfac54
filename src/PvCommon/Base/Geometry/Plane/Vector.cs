namespace PvCommon.Mathematics;

/// <summary>A point or a displacement in the plane, with y pointing up.</summary>
public readonly record struct Vector(float X, float Y)
{
    public static readonly Vector Invalid = new(float.NaN, float.NaN);

    public bool IsValid => !float.IsNaN(X) && !float.IsNaN(Y);

    public double Length => Math.Sqrt(LengthSquared);

    public double LengthSquared => Dot(this);

    /// <summary>Radians with the clock from straight up, which is the opposite sense of <see cref="PvCommon.Angle"/>.</summary>
    public double Angle => Math.Atan2(X, Y);

    public static Vector operator +(Vector a, Vector b) => new(a.X + b.X, a.Y + b.Y);

    public static Vector operator -(Vector a, Vector b) => new(a.X - b.X, a.Y - b.Y);

    public static Vector operator +(Vector p) => p;

    public static Vector operator -(Vector p) => new(-p.X, -p.Y);

    public static Vector operator *(float a, Vector p) => new(a * p.X, a * p.Y);

    public static double GetDistance(Vector origin, Vector destination) => (destination - origin).Length;

    public static double GetAngle(Vector origin, Vector destination) => (destination - origin).Angle;

    public static double InnerProduct(Vector a, Vector b) => a.Dot(b);

    /// <summary>Points to the left of the way and is as long as the way.</summary>
    public static Vector GetNormal(Vector origin, Vector destination) => new(-(destination.Y - origin.Y), destination.X - origin.X);

    /// <summary>The zero vector has no direction and gives an invalid one.</summary>
    public Vector Normalize() => new((float)(X / Length), (float)(Y / Length));

    public Vector Interpolate(Vector destination, float progress) => progress * destination + (1 - progress) * this;

    /// <summary>An invalid vector equals none, not even itself.</summary>
    public bool Equals(Vector other) => X == other.X && Y == other.Y;

    public override int GetHashCode() => X.GetHashCode() * 374761393 + Y.GetHashCode();

    public override string ToString() => $"({X:0.#####}, {Y:0.#####})";

    internal float Dot(Vector other) => X * other.X + Y * other.Y;
}

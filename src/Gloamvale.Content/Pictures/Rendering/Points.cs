/*
 * Keeps the coordinates of several points in one vector per axis, so that a single operation moves
 * them all.
 */
using System.Numerics;

namespace Gloamvale.Content.Pictures.Rendering;

/// <summary>As many points as the processor handles at once.</summary>
internal readonly record struct Points(Vector<float> X, Vector<float> Y, Vector<float> Z)
{
    public Points Along(Vector3 direction, Vector<float> distance) =>
        new(X + distance * direction.X, Y + distance * direction.Y, Z + distance * direction.Z);

    /// <summary>
    /// Here each point has its own direction, such as its normal, while the distance is shared.
    /// </summary>
    public Points Along(in Points direction, float distance) =>
        new(X + direction.X * distance, Y + direction.Y * distance, Z + direction.Z * distance);

    public Vector3 this[int lane] => new(X[lane], Y[lane], Z[lane]);
}

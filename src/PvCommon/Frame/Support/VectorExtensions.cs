/*
 * Lets a vector be taken apart with tuple syntax, as in var (x, y) = vector. The number of
 * variables on the left picks the overload, and the components are read in the order X, Y, Z, W.
 */
using System.Numerics;

namespace PvCommon.Support.Quarn;

public static class VectorExtensions
{
    public static void Deconstruct(this Vector2 vector, out float x, out float y) => (x, y) = (vector.X, vector.Y);

    /// <summary>
    /// The shorter forms drop the trailing components, here Z.
    /// </summary>
    public static void Deconstruct(this Vector3 vector, out float x, out float y) => (x, y) = (vector.X, vector.Y);

    public static void Deconstruct(this Vector3 vector, out float x, out float y, out float z) =>
        (x, y, z) = (vector.X, vector.Y, vector.Z);

    public static void Deconstruct(this Vector4 vector, out float x, out float y) => (x, y) = (vector.X, vector.Y);

    public static void Deconstruct(this Vector4 vector, out float x, out float y, out float z) =>
        (x, y, z) = (vector.X, vector.Y, vector.Z);

    public static void Deconstruct(this Vector4 vector, out float x, out float y, out float z, out float w) =>
        (x, y, z, w) = (vector.X, vector.Y, vector.Z, vector.W);
}

/*
 * Tells that Add met an existing point under AddDuplicateBehavior.Error.
 */
namespace PvCommon.Geometry;

public sealed class DuplicateNodeError() : Exception("Cannot Add Node With Duplicate Coordinates");

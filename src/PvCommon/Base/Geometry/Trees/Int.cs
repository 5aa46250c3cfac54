/*
 * Fixes the coordinate type of Point and its nested types to int.
 */
namespace PvCommon.Geometry;

public abstract class Int : Point<int, IntArithmetic>;

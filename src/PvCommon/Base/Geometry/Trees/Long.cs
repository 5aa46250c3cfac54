/*
 * Fixes the coordinate type of Point and its nested types to long.
 */
namespace PvCommon.Geometry;

public abstract class Long : Point<long, LongArithmetic>;

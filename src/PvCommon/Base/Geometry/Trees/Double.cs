/*
 * Fixes the coordinate type of Point and its nested types to double.
 */
namespace PvCommon.Geometry;

public abstract class Double : Point<double, DoubleArithmetic>;

/*
 * Binds the search tree types to short coordinates, calculated by ShortArithmetic.
 */
namespace PvCommon.Geometry;

public abstract class Short : Point<short, ShortArithmetic>;

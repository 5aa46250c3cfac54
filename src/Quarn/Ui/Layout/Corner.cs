/*
 * Names the grid corner from which GridLayoutGroup counts its cells.
 */
namespace Quarn;

public enum Corner
{
    UpperLeft,
    UpperRight,
    LowerLeft,
    LowerRight,
}

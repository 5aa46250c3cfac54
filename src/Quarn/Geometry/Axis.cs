/*
 * Names two directions; Horizontal is 0 and so the default.
 */
namespace Quarn;

public enum Axis
{
    Horizontal,
    Vertical,
}

/*
 * Marks a double as radians, such as a result of Math.Atan2.
 */
namespace Pelvane.Drama.ViewModels;

public static class RadianExtensions
{
    public static Radian Radian(this double value) => new(value);
}

/*
 * Marks a number as an angle in radians and converts it to degrees.
 */
namespace Pelvane.Drama.ViewModels;

public readonly record struct Radian(double Value)
{
    public static implicit operator double(Radian radian) => radian.Value;

    /// <summary>
    /// Math.PI / 2 becomes 90.
    /// </summary>
    public static Degree ToDegree(Radian radian) => new(radian.Value * 180 / Math.PI);

    public Degree ToDegree() => ToDegree(this);
}

/*
 * Marks a number as an angle in degrees and converts it to radians.
 */
namespace Pelvane.Drama.ViewModels;

public readonly record struct Degree(double Value)
{
    public static implicit operator double(Degree degree) => degree.Value;

    /// <summary>
    /// 90 becomes about 1.571.
    /// </summary>
    public static Radian ToRadian(Degree degree) => new(degree.Value * Math.PI / 180);

    public Radian ToRadian() => ToRadian(this);
}

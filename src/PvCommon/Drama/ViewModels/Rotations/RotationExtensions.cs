/*
 * Builds a new object for each result, so changing it leaves the source alone; other forms go
 * through a quaternion.
 */
namespace Pelvane.Drama.ViewModels;

/// <summary>Copies a rotation into another form; null stands for one that turns nothing.</summary>
public static class RotationExtensions
{
    /// <summary>
    /// Other forms lose any tilt out of the screen and turn about the middle.
    /// </summary>
    public static Rotation2D? ToRotation2D(this Rotation? rotation) => rotation switch
    {
        null or { IsIdentity: true } => null,
        Rotation2D flat => new Rotation2D(flat.Center is { } center ? new Point(center.X, center.Y) : null, flat.Angle),
        _ => new Rotation2D(rotation.ToQuaternion()),
    };

    /// <summary>
    /// Identities are sorted out first, as the quaternion constructor would divide by an axis
    /// length of 0. A flat rotation loses its Center.
    /// </summary>
    public static RotationAngleAxis? ToAngleAxis(this Rotation? rotation) => rotation switch
    {
        null or { IsIdentity: true } => null,
        RotationAngleAxis turn => new RotationAngleAxis(turn.Angle, turn.AxisX, turn.AxisY, turn.AxisZ),
        _ => new RotationAngleAxis(rotation.ToQuaternion()),
    };
}

using System.Numerics;
using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>How an element is turned. Half a turn about an axis of the screen mirrors it.</summary>
public abstract class Rotation : BindableBase
{
    public static Rotation Identity { get; } = new RotationIdentity();

    public abstract bool IsIdentity { get; }

    public abstract Quaternion ToQuaternion();
}

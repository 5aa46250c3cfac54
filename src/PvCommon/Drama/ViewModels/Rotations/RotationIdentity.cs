using System.Numerics;

namespace Pelvane.Drama.ViewModels;

/// <summary>The rotation of an element that nobody has turned.</summary>
public sealed class RotationIdentity : Rotation
{
    internal RotationIdentity()
    {
    }

    public override bool IsIdentity => true;

    public override Quaternion ToQuaternion() => Quaternion.Identity;
}

/*
 * Keeps a turn as a quaternion, so reading it needs no conversion.
 */
using System.Numerics;
using GeneratedCommon.Data;

namespace Pelvane.Drama.ViewModels;

/// <summary>A rotation in the form that animations can blend.</summary>
public sealed partial class RotationQuaternion : Rotation
{
    /// <summary>
    /// A default Quaternion is all zeros, which isn't the identity.
    /// </summary>
    public RotationQuaternion() => Value = Quaternion.Identity;

    public RotationQuaternion(Quaternion quaternion) => Value = quaternion;

    [BindableProperty] public partial Quaternion Value { get; set; }

    /// <summary>
    /// Compares exactly, so even a tiny turn counts as one.
    /// </summary>
    public override bool IsIdentity => Value.IsIdentity;

    public override Quaternion ToQuaternion() => Value;
}

using System.Numerics;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Player;

/// <summary>Turns the shorter way round.</summary>
public sealed class RotationAnimation : InPlaceAnimation<RotationQuaternion>
{
    protected internal override void Interpolate() => Value.Value = Quaternion.Lerp(From.Value, To.Value, Progress);
}

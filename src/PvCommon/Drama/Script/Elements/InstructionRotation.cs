using System.Numerics;
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Turns an element to an angle in degrees. Half a turn about an axis of the screen mirrors it.</summary>
public sealed record InstructionRotation(string Name, double Angle, Vector3 Axis, int Duration = 0) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var element = context.RequireElement<Element>(Name);
        var rotation = new RotationAngleAxis(Angle.Degree(), Axis.X, Axis.Y, Axis.Z);
        return ChangeAsync(
            Duration, () => player.AnimationProvider.Rotate(element, rotation, Duration, ct), () => element.Rotation = rotation, ct);
    }
}

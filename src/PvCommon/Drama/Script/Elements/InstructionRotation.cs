using System.Numerics;
using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama;

/// <summary>Turns an element to an angle in degrees. Half a turn about an axis of the screen mirrors it.</summary>
public sealed record InstructionRotation(string Name, double Angle, Vector3 Axis, int Duration = 0) : InstructionElement(Name)
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct) =>
        context.GetElement<Element>(Name).Rotate(Quaternion.CreateFromAxisAngle(Axis, (float)(Angle * Math.PI / 180)), Duration, ct);
}

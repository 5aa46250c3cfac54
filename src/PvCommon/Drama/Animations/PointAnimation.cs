using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Player;

public sealed class PointAnimation : InPlaceAnimation<Point>
{
    protected internal override void Interpolate() =>
        (Value.X, Value.Y) = (double.Lerp(From.X, To.X, Progress), double.Lerp(From.Y, To.Y, Progress));
}

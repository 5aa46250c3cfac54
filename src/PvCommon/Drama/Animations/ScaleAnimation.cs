using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Player;

public sealed class ScaleAnimation : InPlaceAnimation<Scale>
{
    protected internal override void Interpolate() =>
        (Value.ScaleX, Value.ScaleY) = (double.Lerp(From.ScaleX, To.ScaleX, Progress), double.Lerp(From.ScaleY, To.ScaleY, Progress));
}

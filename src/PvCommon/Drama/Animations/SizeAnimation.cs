using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Player;

public sealed class SizeAnimation : InPlaceAnimation<Size>
{
    protected internal override void Interpolate() =>
        (Value.Width, Value.Height) = (double.Lerp(From.Width, To.Width, Progress), double.Lerp(From.Height, To.Height, Progress));
}

/*
 * Blends the four colour channels by Progress and writes them into the existing Value.
 */
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Player;

public sealed class ColorAnimation : InPlaceAnimation<Color>
{
    protected internal override void Interpolate() =>
        (Value.A, Value.R, Value.G, Value.B) = (Mix(From.A, To.A), Mix(From.R, To.R), Mix(From.G, To.G), Mix(From.B, To.B));

    /// <summary>
    /// The difference is an int, so falling channels work too; the cast drops fractions, and 0 to
    /// 255 at 0.5 gives 127.
    /// </summary>
    private byte Mix(byte from, byte to) => (byte)(from + (to - from) * Progress);
}

using System.Runtime.Intrinsics;

namespace Gloamvale.Content.Sounds.Synthesis;

/// <summary>A second-order filter with fixed coefficients, for both channels at once.</summary>
internal struct Biquad(double b0, double b1, double b2, double a1, double a2)
{
    private Vector128<double> _first, _second;

    public Vector128<double> Next(Vector128<double> input)
    {
        var output = b0 * input + _first;
        _first = b1 * input - a1 * output + _second;
        _second = b2 * input - a2 * output;
        return output;
    }
}

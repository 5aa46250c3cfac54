/*
 * Splits a signal into low, band and high parts from two remembered values. Each call to Low, Band
 * or High moves that memory on by one sample, so call just one of them per sample.
 */
namespace Gloamvale.Content.Sounds.Synthesis;

/// <summary>A state-variable filter: its frequency may move at any sample without clicks.</summary>
internal struct Filter
{
    private float _k, _a1, _a2, _a3, _first, _second;

    public Filter(float frequency, float resonance = 0.7f) => Tune(frequency, resonance);

    public void Tune(float frequency, float resonance = 0.7f)
    {
        // The limits keep the tangent positive and finite. Tune leaves the memory alone, so the
        // sound runs on when the frequency moves.
        var g = MathF.Tan(MathF.PI * Math.Clamp(frequency, 10, Stereo.Rate * 0.45f) / Stereo.Rate);
        _k = 1 / resonance;
        _a1 = 1 / (1 + g * (g + _k));
        _a2 = g * _a1;
        _a3 = g * _a2;
    }

    public float Low(float input)
    {
        Step(input, out _, out var low);
        return low;
    }

    public float Band(float input)
    {
        Step(input, out var band, out _);
        // Scaled so that the centre frequency passes at its own strength, whatever the resonance.
        return _k * band;
    }

    public float High(float input)
    {
        Step(input, out var band, out var low);
        return input - _k * band - low;
    }

    private void Step(float input, out float band, out float low)
    {
        var v3 = input - _second;
        band = _a1 * _first + _a2 * v3;
        low = _second + _a2 * _first + _a3 * v3;
        _first = 2 * band - _first;
        _second = 2 * low - _second;
    }
}

namespace InGame;

/// <summary>Tells when something runs low.</summary>
/// <param name="percent">The part of the whole at which it does.</param>
public sealed class ThresholdChecker(int percent)
{
    private readonly float _threshold = percent / 100f;

    public bool EqualOrLessThan(int numerator, int denominator) => _threshold >= (float)numerator / denominator;
}

/*
 * Pairs a fixed item with a weight that is settable because ProbabilityTable.Normalize rescales it
 * in place.
 */
namespace PvCommon;

public sealed class ProbabilityItem<T>(double p, T x) : IProbabilityItem<T>
{
    public double Probability { get; set; } = p;

    public T Item { get; } = x;
}

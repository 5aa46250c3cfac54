using System.Runtime.CompilerServices;
using PvCommon.Randoms;

namespace PvCommon;

/// <summary>
/// Weighted choice. One draw from 0 to below 1 is held against the weights in their order; what they leave of it falls
/// to the last item. A sequence may be read three times, so its filters must have no side effects.
/// </summary>
public static class ProbabilityTable
{
    // Without the priority, a list of a class with weights would match the equal choice better.
    [OverloadResolutionPriority(1)]
    public static T Choose<T>(IEnumerable<IProbabilityItem<T>> items, RandomBase r) => ChooseByWeight(items, r.NextDouble());

    /// <inheritdoc cref="Choose{T}(IEnumerable{IProbabilityItem{T}}, RandomBase)"/>
    [OverloadResolutionPriority(1)]
    public static T Choose<T>(IEnumerable<IProbabilityItem<T>> items, Random r) => ChooseByWeight(items, r.NextDouble());

    /// <summary>Chooses with equal weights.</summary>
    public static T Choose<T>(IEnumerable<T> items, RandomBase r) => ChooseEqually(items, items.Count(), r.NextDouble());

    /// <inheritdoc cref="Choose{T}(IEnumerable{T}, RandomBase)"/>
    public static T Choose<T>(IEnumerable<T> items, Random r) => ChooseEqually(items, items.Count(), r.NextDouble());

    /// <summary>Chooses several items at once, grouped in the order of the table.</summary>
    public static IEnumerable<T> Choose<T>(IEnumerable<IProbabilityItem<T>> items, int sampleCount, RandomBase r)
    {
        var draws = new double[sampleCount];
        for (var i = 0; i < sampleCount; i++)
        {
            draws[i] = r.NextDouble();
        }

        Array.Sort(draws);

        var sum = 0.0;
        var chosen = 0;
        foreach (var item in items)
        {
            sum += item.Probability;
            for (; chosen < sampleCount && draws[chosen] - sum < 0; chosen++)
            {
                yield return item.Item;
            }
        }

        for (; chosen < sampleCount; chosen++)
        {
            yield return items.Last().Item;
        }
    }

    /// <summary>Divides the weights by their total, in place.</summary>
    public static void Normalize<T>(ProbabilityItem<T>[] items)
    {
        var total = PositiveSum(items);
        foreach (var item in items)
        {
            item.Probability /= total;
        }
    }

    public static IEnumerable<ProbabilityItem<T>> Normalized<T>(IEnumerable<IProbabilityItem<T>> items)
    {
        var total = PositiveSum(items);
        return items.Select(x => new ProbabilityItem<T>(x.Probability / total, x.Item));
    }

    public static double Sum<T>(IEnumerable<T> items)
        where T : IProbabilityItem =>
        items.Sum(x => x.Probability < 0 ? throw new ArgumentException("probability should not be negative") : x.Probability);

    private static double PositiveSum<T>(IEnumerable<T> items)
        where T : IProbabilityItem =>
        Sum(items) is var total && total <= 0 ? throw new ArgumentException("Total probability should be greater than 0") : total;

    private static T ChooseByWeight<T>(IEnumerable<IProbabilityItem<T>> items, double draw) =>
        Walk(items, x => x.Probability, draw).Item;

    private static T ChooseEqually<T>(IEnumerable<T> items, int count, double draw)
    {
        var weight = 1.0 / count;
        return Walk(items, _ => weight, draw);
    }

    private static T Walk<T>(IEnumerable<T> items, Func<T, double> getWeight, double rest)
    {
        foreach (var item in items)
        {
            rest -= getWeight(item);
            if (rest < 0)
            {
                return item;
            }
        }

        return items.Last();
    }
}

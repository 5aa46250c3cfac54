using PvCommon.Randoms;

namespace InGame;

/// <summary>The chances and small calculations of the dungeon. Replays depend on how many draws each operation takes.</summary>
public static partial class Utils
{
    private const int PercentTotal = 100;
    private const int PermyriadTotal = 10000;

    /// <summary>A chance in percent: none below 1 and certain from 100 on, both without a draw.</summary>
    public static bool IsFire(int probability, RandomBase random) => IsFire(probability, PercentTotal, random);

    /// <summary>A chance in ten thousandths, as <see cref="IsFire(int, RandomBase)"/>.</summary>
    public static bool IsFirePermyriad(int probability, RandomBase random) => IsFire(probability, PermyriadTotal, random);

    /// <summary>A weighted choice in percent; what the weights leave of 100 is the chance of no choice.</summary>
    public static bool ChooseWithPercent(int[] weights, RandomBase random, out int selectedIndex) =>
        ChooseWithTotal(weights, PercentTotal, random, out selectedIndex);

    public static bool ChooseWithPermyriad(int[] weights, RandomBase random, out int selectedIndex) =>
        ChooseWithTotal(weights, PermyriadTotal, random, out selectedIndex);

    /// <summary>Chooses from pairs of a value and its percent; a value without a percent is ignored.</summary>
    public static int? ChooseWithCandidates(int[]? candidates, RandomBase random)
    {
        var pairs = (candidates?.Length ?? 0) / 2;
        if (pairs == 0)
        {
            return null;
        }

        var weights = new int[pairs];
        for (var i = 0; i < pairs; i++)
        {
            weights[i] = candidates![i * 2 + 1];
        }

        return ChooseWithPercent(weights, random, out var index) ? candidates![index * 2] : null;
    }

    public static int[] SampleWithProbability(int samples, int[] weights, RandomBase random) =>
        [.. Extensions.RepeatFunc(samples, () => GameUtils.ChooseWithProbability(weights, random))];

    /// <summary>Both ends count; a reversed range gives its lower end and still takes its draw.</summary>
    public static int RandomRange(int minInclusive, int maxInclusive, RandomBase random) =>
        random.Next(minInclusive, Math.Max(minInclusive, maxInclusive) + 1);

    /// <summary>For what only looks nice: it never touches the draws that decide the game.</summary>
    public static int TemporaryRandomRange(int minInclusive, int maxInclusive) =>
        CosmeticRandom.Shared.Next(minInclusive, Math.Max(minInclusive, maxInclusive) + 1);

    /// <inheritdoc cref="TemporaryRandomRange"/>
    public static int TemporaryRandom(int maxExclusive) => TemporaryRandomRange(0, maxExclusive - 1);

    /// <summary>Different elements in random order.</summary>
    public static T[] ChooseN<T>(T[] array, int n, RandomBase random)
    {
        var rest = array.Copy();
        var chosen = new T[n];
        for (var i = 0; i < n; i++)
        {
            var index = random.Next(i, rest.Length);
            chosen[i] = rest[index];
            rest[index] = rest[i];
        }

        return chosen;
    }

    /// <summary>With reversed bounds, what lies below the lower one gives it.</summary>
    public static T Clamp<T>(T val, T low, T high)
        where T : IComparable<T>
    {
        if (val.CompareTo(low) < 0)
        {
            return low;
        }

        return val.CompareTo(high) > 0 ? high : val;
    }

    public static T[] CreateArray<T>(int n, T value)
    {
        var array = new T[n];
        Array.Fill(array, value);
        return array;
    }

    public static T[,] CreateArray2D<T>(int rows, int cols, T value)
    {
        var array = new T[rows, cols];
        array.Fill(value);
        return array;
    }

    /// <summary>The elements in their first order, each once, without those of the other sequences.</summary>
    public static T[] ExceptWith<T>(T[] xs, params IEnumerable<T>[] others) => [.. xs.Except(others.SelectMany(other => other))];

    /// <summary>The decimal digits from the left; none for a negative number.</summary>
    public static int[] Digits(int n) =>
        n < 0 ? [] : [.. n.ToString(System.Globalization.CultureInfo.InvariantCulture).Select(digit => digit - '0')];

    private static bool IsFire(int probability, int total, RandomBase random) =>
        probability >= 1 && (probability >= total || random.Next(1, total + 1) <= probability);

    private static bool ChooseWithTotal(int[] weights, int total, RandomBase random, out int selectedIndex)
    {
        var rest = total - weights.Sum();
        var index = GameUtils.ChooseWithProbability(rest > 0 ? [.. weights, rest] : weights, random);
        var isChosen = index < weights.Length;
        selectedIndex = isChosen ? index : 0;
        return isChosen;
    }
}

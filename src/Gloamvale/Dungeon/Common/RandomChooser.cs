using PvCommon.Randoms;

namespace InGame;

/// <summary>A fixed list of candidates with equal chances.</summary>
public sealed class RandomChooser<T>(IEnumerable<T> candidates)
{
    private readonly T[] _candidates = [.. candidates];

    public T Choose(RandomBase random) => _candidates.Choose(random);

    /// <summary>Chooses among those that fit, with one draw.</summary>
    /// <exception cref="InvalidOperationException">None fits.</exception>
    public T Choose(Func<T, bool> predicate, RandomBase random)
    {
        var fitting = Array.FindAll(_candidates, candidate => predicate(candidate));
        var share = 1.0 / fitting.Length;
        var draw = random.NextDouble();
        foreach (var candidate in fitting)
        {
            draw -= share;
            if (draw < 0)
            {
                return candidate;
            }
        }

        return fitting.Last();
    }
}

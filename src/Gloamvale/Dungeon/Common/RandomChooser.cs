using PvCommon;
using PvCommon.Randoms;

namespace InGame;

/// <summary>A fixed list of candidates with equal chances.</summary>
public sealed class RandomChooser<T>(IEnumerable<T> candidates)
{
    private readonly T[] _candidates = [.. candidates];

    public T Choose(RandomBase random) => _candidates.Choose(random);

    /// <summary>Chooses among those that fit, with one draw.</summary>
    /// <exception cref="InvalidOperationException">None fits.</exception>
    public T Choose(Func<T, bool> predicate, RandomBase random) =>
        ProbabilityTable.Choose(Array.FindAll(_candidates, candidate => predicate(candidate)), random);
}

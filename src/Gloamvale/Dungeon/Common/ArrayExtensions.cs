using PvCommon.Randoms;

namespace InGame;

public static class ArrayExtensions
{
    /// <summary>
    /// Swaps every element with any other, one draw each. The orders are not equally likely, but floors and replays are
    /// recomputed from this very sequence of draws.
    /// </summary>
    public static void Shuffle<T>(this T[] array, RandomBase random)
    {
        for (var i = 0; i < array.Length; i++)
        {
            var other = random.Next(array.Length);
            (array[i], array[other]) = (array[other], array[i]);
        }
    }

    /// <inheritdoc cref="Shuffle{T}(T[], RandomBase)"/>
    public static T[] InplaceShuffle<T>(this T[] array, RandomBase random)
    {
        array.Shuffle(random);
        return array;
    }
}

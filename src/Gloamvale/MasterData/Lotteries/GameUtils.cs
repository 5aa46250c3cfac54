using PvCommon.Randoms;

namespace Pelvane.Gloamvale;

public static class GameUtils
{
    /// <summary>Draws an index, the more often the greater its weight. Without any weight it is 0.</summary>
    public static int ChooseWithProbability(ReadOnlySpan<int> weights, RandomBase random)
    {
        var sum = 0;
        foreach (var weight in weights)
        {
            sum += weight;
        }

        var draw = random.Next(1, sum + 1);
        for (var i = 0; i < weights.Length; i++)
        {
            draw -= weights[i];
            if (draw <= 0)
            {
                return i;
            }
        }

        return 0;
    }
}

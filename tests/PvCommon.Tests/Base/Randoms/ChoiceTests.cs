/*
 * Checks weighted and equal choice with ScriptedRandom, whose draws are given beforehand. This
 * fixes which item a draw picks and, through Left, how many draws a call uses. Tests cover tables,
 * normalizing, inclusive bounds and picks with or without duplicates. A change in the number or
 * order of draws fails here even if the choice would still be fair.
 */
using PvCommon.Randoms;

namespace PvCommon.Tests.Base.Randoms;

public class ChoiceTests
{
    /// <summary>
    /// Probabilities are subtracted from the draw in turn. A draw of 0.5 less 0.5 is 0, not below
    /// zero, so the second item is taken. With 0.2 and 0.3 a draw of 0.7 never gets below zero and
    /// the last item is chosen.
    /// </summary>
    [Theory]
    [InlineData(0.5, 0.5, 0.49, "first")]
    [InlineData(0.5, 0.5, 0.5, "second")]
    [InlineData(0.2, 0.3, 0.7, "second")]
    [InlineData(0.5, 0.0, 0.7, "second")]
    public void TheFirstItemThatTakesTheDrawBelowZeroIsChosen(double p, double q, double draw, string expected)
    {
        ProbabilityItem<string>[] items = [new(p, "first"), new(q, "second")];

        // Array, list and lazy sequence must agree; each call gets a new script because the draw
        // is used up.
        Assert.Equal(expected, ProbabilityTable.Choose(items, ScriptedRandom.Of(draw)));
        Assert.Equal(expected, ProbabilityTable.Choose(items.ToList(), ScriptedRandom.Of(draw)));
        Assert.Equal(expected, ProbabilityTable.Choose(items.Select(item => new Prize(item.Probability, item.Item)), ScriptedRandom.Of(draw)));
    }

    [Fact]
    public void EqualChoiceSpreadsOverAllItemsAndTakesItsDrawAlsoWithoutAny()
    {
        string[] items = ["a", "b", "c"];
        // A draw is scaled by the number of items: 0.6 * 3 = 1.8 picks index 1.
        Assert.Equal(items, new[] { 0.3, 0.6, 0.9 }.Select(x => ProbabilityTable.Choose(items, ScriptedRandom.Of(x))));

        var random = new ScriptedRandom(1);
        Assert.Throws<InvalidOperationException>(() => ProbabilityTable.Choose(Array.Empty<string>(), random));
        // The draw is taken before the empty table is refused.
        Assert.Equal(0, random.Left);
    }

    [Fact]
    public void SamplesComeInTableOrder()
    {
        IProbabilityItem<string>[] items = [new ProbabilityItem<string>(0.5, "a"), new ProbabilityItem<string>(0.4, "b")];
        // The draws pick b, a, b, but the samples are returned in the order of the table. 0.95
        // exceeds the total of 0.9 and falls to the last item.
        Assert.Equal(["a", "b", "b"], ProbabilityTable.Choose(items, 3, ScriptedRandom.Of(0.95, 0.1, 0.6)));
    }

    [Fact]
    public void NormalizingMakesTheWeightsAddUpToOne()
    {
        ProbabilityItem<string>[] items = [new(1, "a"), new(3, "b")];
        Assert.Equal([0.25, 0.75], ProbabilityTable.Normalized(items).Select(x => x.Probability));

        // Works in place on the array, where Normalized returns its result.
        ProbabilityTable.Normalize(items);
        Assert.Equal([0.25, 0.75], items.Select(x => x.Probability));

        Assert.Equal(
            "Total probability should be greater than 0",
            Assert.Throws<ArgumentException>(() => ProbabilityTable.Normalized<string>([])).Message);
        // The total is 1 and would pass, so negative weights are checked by themselves.
        Assert.Equal(
            "probability should not be negative",
            Assert.Throws<ArgumentException>(() => ProbabilityTable.Normalize<string>([new(2, "a"), new(-1, "b")])).Message);
    }

    /// <summary>
    /// From 1 to 6 there are six values; 11 leaves remainder 5 and gives 6. The last row spans 2^32
    /// values, a count that no longer fits into 32 bits.
    /// </summary>
    [Theory]
    [InlineData(3, 3, 99u, 3)]
    [InlineData(1, 6, 11u, 6)]
    [InlineData(int.MinValue, int.MaxValue, 5u, 4)]
    public void InclusiveDrawsReachTheirUpperBound(int min, int max, uint draw, int expected) =>
        Assert.Equal(expected, new ScriptedRandom(draw).NextInclusive(min, max));

    [Fact]
    public void SinglePicksTakeOneDrawAndRefuseToPickFromNothing()
    {
        int[] items = [10, 20, 30];
        var random = new ScriptedRandom(1, 5, 0);
        // The draw 5 leaves remainder 2 for three items and picks 30.
        Assert.Equal([20, 30, 10], [random.Choose(items), random.Choose(items.Where(_ => true)), random.Choose(items.AsSpan())]);

        Assert.Equal("items can not be empty", Assert.Throws<ArgumentException>(() => random.Choose(new List<int>())).Message);
        Assert.Throws<ArgumentException>(() => random.Choose(Array.Empty<int>()));
    }

    [Fact]
    public void SeveralPicksStateTheirDraws()
    {
        int[] items = [1, 2, 3, 4, 5];

        Assert.Equal([3, 3, 1], new ScriptedRandom(2, 2, 0).Choose(items, 3, allowsDuplicates: true));
        // Asked for more than there is, it returns the items in their order; the empty script
        // shows that nothing is drawn.
        Assert.Equal(items, new ScriptedRandom().Choose(items, 7, allowsDuplicates: false));

        // Swaps 5 with 1, 4 with 2, then 3 and 4 with themselves.
        Assert.Equal([5, 4], new ScriptedRandom(0, 1, 2, 1).Choose(items, 2, allowsDuplicates: false));

        // Even a pick of none shuffles the five items and uses four draws.
        var shuffledForNothing = new ScriptedRandom(0, 0, 0, 0);
        Assert.Empty(shuffledForNothing.Choose(items, 0, allowsDuplicates: false));
        Assert.Equal(0, shuffledForNothing.Left);
        // The shuffles worked on a copy; the caller's array is unchanged.
        Assert.Equal([1, 2, 3, 4, 5], items);
    }

    /// <summary>
    /// A second implementation of the interface, so that Choose is not only tried with
    /// ProbabilityItem.
    /// </summary>
    private sealed class Prize(double probability, string item) : IProbabilityItem<string>
    {
        public double Probability => probability;

        public string Item => item;
    }
}

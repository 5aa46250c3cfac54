/*
 * Tests Holder, which carries nothing, one value or an array of values. The tests tell the forms
 * apart by their text: a single value prints bare, an array with its length in brackets. Joining,
 * removing and casting are checked for their values and for the form they leave behind.
 */
namespace PvCommon.Tests.Base.Optionals;

public sealed class HolderTests
{
    /// <summary>
    /// Built from a span, one value is stored without an array and none leaves the holder empty.
    /// </summary>
    [Theory]
    [InlineData(new int[0], "", false)]
    [InlineData(new[] { 1 }, "1", true)]
    [InlineData(new[] { 1, 2, 3 }, "[3] 1, 2, 3", true)]
    public void OnlySeveralValuesTakeAnArray(int[] values, string text, bool any)
    {
        var holder = new Holder<int>(values.AsSpan());
        Assert.Equal((text, any, values.Sum()), (holder.ToString(), holder.Any(), holder.Sum(static x => x)));
        // The searched value is passed as an argument, so the lambda can be static and captures
        // nothing. In the empty case the result is the default, 0.
        Assert.Equal(any, holder.TryFind(static (x, last) => x == last, values.LastOrDefault(), out var found));
        Assert.Equal(values.LastOrDefault(), found);
        // Built from an array, the holder keeps it even for one value or none.
        Assert.Equal($"[{values.Length}] {string.Join(", ", values)}", new Holder<int>(values).ToString());
    }

    [Fact]
    public void HoldersAreJoinedInOrder()
    {
        Holder<int> one = 1;
        Holder<int> many = new[] { 2, 3 };
        // Joining with a default holder returns the other side in its form. An empty array is
        // still an array, so joining it with one value gives "[1] 1".
        Assert.Equal(
            ["1", "1", "[2] 1, 1", "[3] 1, 2, 3", "[3] 2, 3, 1", "[4] 2, 3, 2, 3", "[1] 1"],
            new[]
            {
                one.Concat(default), default(Holder<int>).Concat(one), one.Concat(one), one.Concat(many), many.Concat(one),
                many.Concat(many), new Holder<int>(Array.Empty<int>()).Concat(one),
            }.Select(static x => x.ToString()));
    }

    [Fact]
    public void RemovingTakesOutTheVeryObjectOnce()
    {
        // Two strings with equal text but different identity.
        var (a, b, equalToA) = (new string('a', 1), "b", new string('a', 1));
        Holder<string> holder = new[] { a, b, a };
        Assert.Equal([a, b, a], holder.Remove(equalToA).Array!);
        // Only the first occurrence goes: a, b, a becomes b, a.
        var rest = holder.Remove(a);
        Assert.Equal([b, a], rest.Array!);
        // When one value is left, it is held directly and no longer in an array.
        Assert.Equal(b, rest.Remove(a).Value);
        Assert.True(rest.Remove(a).Remove(b).IsNull);
    }

    [Fact]
    public void ADowncastChecksTheValues()
    {
        var texts = new[] { "a", "b" };
        var objects = new Holder<string>(texts).Upcast<string, object>();
        // The cast hands back the very array, not a copy.
        Assert.Same(texts, objects.Downcast<object, string>().Array);
        Assert.Throws<InvalidCastException>(() => objects.Downcast<object, Version>());
        Assert.Throws<InvalidCastException>(() => new Holder<object>((object)"a").Downcast<object, Version>());
    }
}

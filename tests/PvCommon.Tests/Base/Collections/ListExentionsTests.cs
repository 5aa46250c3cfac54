namespace PvCommon.Tests.Base.Collections;

public class ListExentionsTests
{
    [Fact]
    public void ListsAndArraysAreSearchedFromTheStart()
    {
        List<string> list = ["apple", "bean", "beet"];
        string[] array = [.. list];

        Assert.Equal("bean", list.First(x => x[0] == 'b'));
        Assert.Equal("beet", list.First((x, end) => x.EndsWith(end), "t"));
        Assert.Equal("beet", array.First((x, end) => x.EndsWith(end), "t"));
        Assert.Null(list.FirstOrDefault(x => x == ""));
        Assert.Null(array.FirstOrDefault((x, text) => x == text, ""));
        Assert.True(list.Any((x, length) => x.Length == length, 5));
        Assert.False(array.Any((x, length) => x.Length == length, 6));

        Assert.Equal(
            "Sequence contains no matching element",
            Assert.Throws<InvalidOperationException>(() => array.First(x => x == "")).Message);
        Assert.Throws<ArgumentNullException>("list", () => ((List<string>)null!).First(x => x == ""));
    }

    [Fact]
    public void MatchingItemsAreRemovedInPlace()
    {
        var list = CreateList();
        Assert.Equal(2, list.RemoveAll(IsUpper, 0));
        Assert.Equal("ace", string.Concat(list));
    }

    [Fact]
    public void RemovedItemsCanBeLookedAtAndUnreachedOnesStay()
    {
        var list = CreateList();
        Assert.Equal("BD", string.Concat(list.RemoveEnumerate(IsUpper, 0)));
        Assert.Equal("ace", string.Concat(list));

        list = CreateList();
        Assert.Equal('B', Enumerable.First(list.RemoveEnumerate(IsUpper, 0)));
        Assert.Equal("acDe", string.Concat(list));
    }

    [Fact]
    public void AFailingTestLosesNoItem()
    {
        var list = CreateList();
        Assert.Throws<TimeoutException>(() => list.RemoveAll((x, _) => x == 'D' ? throw new TimeoutException() : x == 'B', 0));
        Assert.Equal("acDe", string.Concat(list));
    }

    private static List<char> CreateList() => [.. "aBcDe"];

    private static bool IsUpper(char x, int state) => char.IsUpper(x);
}

using InGame;
using Pelvane.Gloamvale;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

public sealed class LogTests : IDisposable
{
    private readonly Arena _arena = new();

    public void Dispose() => _arena.Dispose();

    [Fact]
    public void AMessageStaysForLessThanTwoSeconds()
    {
        var player = new HeadlessPlayer(_arena.Loop);

        _arena.Sys.Message("Hello");

        _arena.Loop.Step(100);
        Assert.Contains("Hello", player.Texts);
        _arena.Loop.Step(15);
        Assert.DoesNotContain("Hello", player.Texts);
    }

    [Fact]
    public void AMessageOfTwoLinesIsReadFromItsBeginning()
    {
        const string Message = "Took the Scroll of Thunderclouds, left the Scroll of Lullabies.";

        _arena.Sys.Message(Message);

        _arena.Loop.Step(30);
        var text = Assert.Single(_arena.Sys.Object.GetComponentsInChildren<Text>(), static text => text.Content == Message);
        Assert.Equal(0, text.RectTransform.AnchoredPosition.Y);
    }

    [Theory]
    [InlineData("Wren hits The Gloam Lord for 7 damage!", "Wren hits the Gloam Lord for 7 damage!")]
    [InlineData("The Gloam Lord hits for 7 damage!", "The Gloam Lord hits for 7 damage!")]
    [InlineData("Critical! The Gloam Lord hits Theo.", "Critical! The Gloam Lord hits Theo.")]
    public void ANamesArticleIsSmallWithinASentence(string message, string expected)
    {
        _arena.Sys.Message(message);

        Assert.Equal([expected], _arena.Sys.Msg.Messages.Last());
    }

    [Fact]
    public void AFullBagIsCalledByItsName()
    {
        _arena.Prepare(new Loc(3, 3));
        var hero = _arena.Player;
        while (hero.AddItem(_arena.CreateItem(ItemCategoryType.Crystal)))
        {
        }

        _arena.AddItem(ItemCategoryType.Crystal, new Loc(3, 4));
        _arena.Sys.ExecutePlayerMove(Dir.E, isAIDash: false, isStopDashAfterMove: false);
        _arena.WaitForInput();

        var name = _arena.CreateItem(ItemCategoryType.Crystal).DisplayNameWithColor;
        Assert.Equal(string.Format(TermDefinition.DungeonPage.CrystalsAreFull, name).SplitLines(), _arena.Sys.Msg.Messages.Last());
    }
}

using System.Numerics;
using Gloamvale.Play.Tests.Navigation;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Views;
using PvCommon;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>Walks and scrolls the lists of real windows.</summary>
public sealed class ListTests : IDisposable
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly KitGame _game = new(LanguageCode.En);
    private readonly HeadlessPlayer _player;

    public ListTests() => _player = new HeadlessPlayer(_loop);

    private QuarnObject? Selected => _loop.World.Events.Selected;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("Bag")]
    [InlineData("Monsters")]
    [InlineData("Equipment")]
    public void AHeldKeyPassesEveryLineOfAListBeforeItLeavesIt(string window)
    {
        var list = Open(window).Object.GetComponentInChildren<GamePadScroll>()!;
        var lines = new List<float>();

        _player.Hold(Key.Down);
        for (var frame = 0; frame < 900 && list.Items.Contains(Selected); frame++)
        {
            lines.Add(Selected!.RectTransform.AnchoredPosition.Y);
            _loop.Step();
        }

        _loop.Step(30);
        Assert.Equal(list.Items.Select(static row => row.RectTransform.AnchoredPosition.Y).Distinct(), lines.Distinct());
        Assert.DoesNotContain(Selected, list.Items);
        Assert.InRange(list.Object.GetComponentInParent<ScrollView>()!.VerticalNormalizedPosition, -0.01f, 0.01f);
    }

    [Theory]
    [InlineData("Bag")]
    [InlineData("Storehouse")]
    public void TheCursorStopsAtTheEndsAlsoWhereTheirRowsHaveNoView(string window)
    {
        var list = Open(window).Object.GetComponentInChildren<GamePadScroll>()!;
        var rows = list.Object.GetComponent<Selector>()!;

        foreach (var (step, end) in new[] { (1000, list.ItemsCount - 1), (-1000, 0) })
        {
            list.UpdateCursor(step);
            _loop.Step(60);
            Assert.Same(rows.ItemsSource![end], Selected!.GetComponent<BindingTarget>()!.DataContext);
            Assert.True(list.Object.Parent!.RectTransform.WorldBounds.Contains(Selected.RectTransform.WorldBounds.Center));
        }
    }

    /// <summary>The row still lies behind the buttons below the list, but they don't stand beside it.</summary>
    [Fact]
    public void ASidewaysArrowLeavesNoRowThatStillScrollsIn()
    {
        Open("Departure");
        _player.Press(Key.Up);
        var row = Selected;

        _player.Press(Key.Left);

        Assert.NotNull(row?.GetComponentInParent<ScrollView>());
        Assert.Same(row, Selected);
    }

    [Theory]
    [InlineData("Menu", false)]
    [InlineData("Bag", true)]
    public void OnlyAListThatDoesNotFitFollowsADrag(string window, bool follows)
    {
        var row = Open(window).Object.GetComponentInChildren<GamePadScroll>()!.Items.ElementAt(2).RectTransform;
        var start = row.WorldBounds.Center;

        _player.Drag(start, start + new Vector2(0, 150));

        Assert.Equal(follows, row.WorldBounds.Center != start);
    }

    /// <summary>Whoever knows the menu doesn't wait until it can be seen. But what he held before, such as to walk, moves nothing in it.</summary>
    [Theory]
    [InlineData(false, DungeonMenuType.ShowStatus)]
    [InlineData(true, DungeonMenuType.ShowFoot)]
    public void AnArrowCountsThatIsPressedWhileAWindowOpens(bool isHeldBefore, DungeonMenuType chosen)
    {
        var scene = PagesScene.Build();
        _loop.Step(60);
        if (isHeldBefore)
        {
            _player.Hold(Key.Down);
            _loop.Step();
        }

        var choice = scene.GetDataBagValue<DialogGroup>().ShowAsync<DungeonMenuDialogResult>(_game.Dialogs.CreateDungeonMenu(isTutorial: false));
        _loop.Step(3);
        _player.Play("+Down 2 -Down 5");
        _player.Press(Key.Enter);
        _loop.Step(30);

        Assert.Equal(chosen, choice.Result?.Type);
    }

    /// <summary>Whether the window takes keys before, between or after the presses: two arrows lead to the third row, and nothing else is chosen.</summary>
    [Theory]
    [InlineData("+Down 1 -Down {0} +Down 9 -Down 20 +Enter 1 -Enter 20")]
    [InlineData("+Down 1 -Down 1 +Down 1 -Down {0} +Enter 1 -Enter 20 +Enter 1 -Enter 20")]
    public void ArrowsCountOnceWheneverTheWindowOpens(string script)
    {
        var scene = PagesScene.Build();
        _loop.Step(60);
        for (var pause = 1; pause <= 12; pause++)
        {
            var choice = scene.GetDataBagValue<DialogGroup>().ShowAsync<DungeonMenuDialogResult>(_game.Dialogs.CreateDungeonMenu(isTutorial: false));

            _player.Play(string.Format(script, pause));

            Assert.Equal((pause, DungeonMenuType.ShowMessageHistory), (pause, choice.IsCompleted ? choice.Result?.Type : null));
        }
    }

    [Fact]
    public void AnArrowLeadsToTheOtherTabBeforeAnythingIsChosen()
    {
        var scene = PagesScene.Build();
        _loop.Step(60);
        for (var pause = 1; pause <= 12; pause++)
        {
            var choice = scene.GetDataBagValue<DialogGroup>().ShowAsync<DungeonItemSelectionDialogResult>(
                _game.Dialogs.CreateDungeonItemSelection(_game.Player, isCrystal: false, 1, isEnemyCaptuableDungeon: true));

            _player.Play($"+Right 1 -Right {pause} +Enter 1 -Enter 20 +Enter 1 -Enter 20");

            Assert.Equal((pause, true), (pause, choice.IsCompleted && choice.Result!.SelectedCrystalTab));
        }
    }

    /// <summary>Whoever leaves a window doesn't wait until it has faded.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(20)]
    public void AnArrowGoesOnWhereThePageWasLeft(int framesAfterClosing)
    {
        var scene = PagesScene.Build();
        _player.Play("60 +Down 80 -Down 20");
        var row = Selected;
        _ = scene.GetDataBagValue<DialogGroup>().ShowAsync(_game.Dialogs.CreateDungeonMenu(isTutorial: false));
        _player.Play($"30 +Escape 1 -Escape {framesAfterClosing} +Up 1 -Up 20 +Down 1 -Down 20");

        Assert.Same(row, Selected);
    }

    [Fact]
    public void KeysScrollADocumentToItsLastText()
    {
        var last = Open("Guide").Object.GetComponentsInChildren<DocumentItemDetailContent>().Last().Object.GetComponentInChildren<Text>()!.PlainContent;
        Assert.DoesNotContain(last, _player.Texts);

        _player.Press(Key.Down, frames: 600);

        Assert.Contains(last, _player.Texts);
    }

    [Fact]
    public void ADocumentKeepsItsOrderAlsoWithEqualTextsAndHasNoRowForAButton()
    {
        var dialog = Open(_game.Dialogs.CreateFaq("Title", [
            new DocumentItemHeader("A"), new DocumentItemText("same"), new DocumentItemHeader("B"), new DocumentItemHeader("C"),
            new DocumentItemOpenUrlButton("https://127.0.0.1", "Button"), new DocumentItemText("same")]));

        var texts = dialog.Object.GetComponentInChildren<GamePadScroll>()!.Object.GetComponentsInChildren<Text>();
        Assert.Equal(["A", "same", "B", "C", "same"], texts.Select(static text => text.Content));
    }

    private DialogBase Open(string window) => Open(KitWindow.CreateAll(_game).Single(kind => kind.Name == window).CreateModel());

    private DialogBase Open(object model)
    {
        var scene = PagesScene.Build();
        _loop.Step(60);
        _ = scene.GetDataBagValue<DialogGroup>().ShowAsync(model);
        _loop.Step(60);
        return _loop.World.Find<DialogBase>()!;
    }
}

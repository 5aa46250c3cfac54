using Gloamvale.Play.Tests.Navigation;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.UI;
using PvCommon;
using PvCommon.UI.Controls;
using Quarn;
using Quarn.Desktop;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>Looks at every window of the game with its real texts, pictures and letters.</summary>
public sealed class KitTests : IDisposable
{
    private readonly IGlyphSource _plainLetters = Fonts.Source;
    private readonly List<string> _faults = [];
    private readonly FrameLoop _loop = Boot.Start();
    private readonly HeadlessPlayer _player;

    public KitTests()
    {
        Fonts.Source = new GlyphAtlas();
        Log.Received += Collect;
        _player = new HeadlessPlayer(_loop);
    }

    public void Dispose()
    {
        Log.Received -= Collect;
        Fonts.Source = _plainLetters;
    }

    [Theory]
    [InlineData(LanguageCode.En)]
    [InlineData(LanguageCode.Ja)]
    [InlineData(LanguageCode.Zht)]
    public void EveryWindowShowsItsWholeTextsAndClosesWithAKey(LanguageCode language)
    {
        using var game = new KitGame(language);
        var scene = PagesScene.Build();
        _loop.Step(60);
        var page = _player.Texts.Count;
        foreach (var window in KitWindow.CreateAll(game))
        {
            _ = scene.GetDataBagValue<DialogGroup>().ShowAsync(window.CreateModel());
            _loop.Step(60);
            var texts = _player.Texts.Skip(page).ToArray();
            if (texts.Length == 0)
            {
                _faults.Add($"{window.Name} didn't open.");
            }

            _faults.AddRange(texts.Where(static text => text.EndsWith('…') || text.EndsWith("...")).Select(text => $"{window.Name} cuts off: {text}"));
            if (texts.Count(static text => text == "X") > 1)
            {
                _faults.Add($"{window.Name} asks for X twice.");
            }

            _player.Press(Key.Escape);
            _loop.Step(60);
            if (_player.Texts.Count != page)
            {
                _faults.Add($"{window.Name} stays: {_player}");
                break;
            }
        }

        Assert.Empty(_faults);
    }

    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.C)]
    public void AWindowWithOneButtonClosesWithYesAndWithBack(Key key)
    {
        using var game = new KitGame(LanguageCode.En);
        var scene = PagesScene.Build();
        _loop.Step(60);
        foreach (var window in KitWindow.CreateAll(game))
        {
            var showing = scene.GetDataBagValue<DialogGroup>().ShowAsync(window.CreateModel());
            _loop.Step(60);
            var dialog = _loop.World.Find<DialogBase>()!;
            if (dialog.Object.GetComponentsInChildren<CommonButton>().Count(static button => button.Interactable) == 1
                && dialog.Object.GetComponentInChildren<Slider>() is null)
            {
                _player.Press(key);
                _loop.Step(60);
                if (!showing.IsCompleted)
                {
                    _faults.Add($"{window.Name} stays.");
                }
            }

            for (var i = 0; i < 3 && !showing.IsCompleted; i++)
            {
                _player.Press(Key.Escape);
                _loop.Step(60);
            }
        }

        Assert.True(_faults is [], string.Join('\n', _faults));
    }

    [Fact]
    public void AReplaysBagNamesWeaponsWholeAndSelectsNothing()
    {
        using var game = new KitGame(LanguageCode.En);
        var scene = PagesScene.Build();
        _loop.Step(60);
        foreach (var weapon in game.Model.Masters.Items.Where(static item => item.Type == ItemCategoryType.Weapon && !item.Name.Contains(' ')))
        {
            var item = DungeonItemFactory.CreateWithValue(weapon, 0, null, ItemIdentificationType.All);
            game.Player.AddItem(item);
            game.Player.EquipWeapon(item);
            _ = scene.GetDataBagValue<DialogGroup>().ShowAsync(game.Dialogs.CreateDungeonItemSelectionReplay(game.Player, item, null));
            _loop.Step(60);

            var name = _loop.World.Find<DialogBase>()!.Object.GetComponentsInChildren<Text>().First(text => text.PlainContent == weapon.Name);
            Assert.InRange(name.PreferredWidth, 1, name.RectTransform.WorldBounds.Size.X);
            Assert.Null(_loop.World.Events.Selected);
            _loop.Step(180);
        }
    }

    private void Collect(LogEntry entry)
    {
        if (entry.Level == LogLevel.Error)
        {
            _faults.Add($"{entry.Text} {entry.Exception}");
        }
    }
}

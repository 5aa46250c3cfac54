using System.Numerics;
using GeneratedCommon;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Ranch;
using PvCommon.UI.Controls;
using Quarn;

namespace Gloamvale.Play.Tests.Village;

public sealed class DoublePressTests : IDisposable
{
    private const int Hero = 1;
    private const int Homework = 4;
    private const int DeepWell = 5;

    /// <summary>A window, and the keys that lead from it to the one under test. The ranch is a page.</summary>
    private static readonly Dictionary<string, (Func<DialogModelFactory, object>? Create, Key[] Way)> Places = new()
    {
        ["Dungeons"] = (static dialogs => dialogs.CreateDungeonSelection(), []),
        ["Dungeon"] = (static dialogs => dialogs.CreateDungeonSelection(), [Key.Enter]),
        ["Departure"] = (static dialogs => dialogs.CreateDungeonConfirmation(Villager.Gloamwell, Hero), []),
        ["Departure's item"] = (static dialogs => dialogs.CreateDungeonConfirmation(Villager.Gloamwell, Hero), [Key.Up, Key.Up, Key.Enter]),
        ["Checkpoint"] = (static dialogs => dialogs.CreateDungeonCheckpoint(DeepWell, dialogs.Game.Masters.GetDungeon(DeepWell)!.Checkpoint!), []),
        ["Puzzles"] = (static dialogs => dialogs.CreatePuzzleFloorSelection(Homework), []),
        ["Characters"] = (static dialogs => dialogs.CreateCharacterSelection(null, Hero), []),
        ["Hats"] = (static dialogs => dialogs.CreateHeadgearSelection(Hero), []),
        ["Bag"] = (static dialogs => dialogs.CreateHomeItemSelection(ItemStorageType.Baggage), []),
        ["Storehouse"] = (static dialogs => dialogs.CreateHomeItemSelection(ItemStorageType.Storehouse), []),
        ["Shop"] = (static dialogs => dialogs.CreateShop(Hero), []),
        ["Goods"] = (static dialogs => dialogs.CreateShop(Hero), [Key.Enter]),
        ["Medal shop"] = (static dialogs => dialogs.CreateMedalShop(Hero), []),
        ["Hat on sale"] = (static dialogs => dialogs.CreateMedalShop(Hero), [Key.Enter]),
        ["Medals"] = (static dialogs => dialogs.CreateMedalDetail(), []),
        ["Tickets"] = (static dialogs => dialogs.CreateTicketShop(), []),
        ["Purchase"] = (static dialogs => dialogs.CreateTicketShop(), [Key.Enter]),
        ["Payment"] = (static dialogs => dialogs.CreateTicketShop(), [Key.Enter, Key.B]),
        ["Expeditions"] = (static dialogs => dialogs.CreateExpeditionSelection(), []),
        ["Journey"] = (static dialogs => dialogs.CreateExpeditionSelection(), [Key.Enter]),
        ["Under way"] = (static dialogs => dialogs.CreateExpeditionProgress(
            new CurrentExpedition(new ExpeditionCharacter(Hero, ExpeditionCharacterType.Npc2), 1, DateTimeOffset.UtcNow).With(dialogs.Game.Masters)), []),
        ["Favourites"] = (static dialogs => dialogs.CreateFavoriteMonsters(), []),
        ["Ranch"] = (null, []),
    };

    private readonly Household _home = new();

    public static TheoryData<string> Names => [.. Places.Keys];

    public void Dispose() => _home.Dispose();

    [Theory]
    [MemberData(nameof(Names))]
    public void EveryButtonPressedTwiceActsOnce(string place)
    {
        var (items, gallery) = (_home.Items, _home.Game.GalleryModel);
        gallery.AddGalleryAchievements([gallery.CreateGalleryAchievementEnemy(_home.Game.Masters.Enemys.First(static enemy => enemy.Type == EnemyType.Beast).Id, 1, 0, isTamed: true)!]);
        items.AddGold(100_000);
        items.AddMedal(40);

        // Of rows that are all alike, the first one will do.
        var names = Open(place).Select(Describe).Distinct().ToArray();
        Assert.NotEmpty(names);
        foreach (var name in names)
        {
            PressTwice(name, _home.Player.Click);
            PressTwice(name, _ => _home.Player.Press(Key.Enter));
        }

        void PressTwice(string name, Action<Vector2> press)
        {
            var button = Open(place).First(button => Describe(button) == name);
            var (point, windows, payments) = (button.RectTransform.WorldBounds.Center, 0, 0);
            using var opened = _home.Host.Scene.GetCurrentPageDialogGroup()!.DialogShowing.Subscribe(_ => windows++);
            using var gold = items.Gold.Changed.Subscribe(_ => payments++);
            using var medals = items.Medal.Changed.Subscribe(_ => payments++);

            for (var i = 0; i < 2; i++)
            {
                // A free medal hands the selection on to the next one, which is another button.
                _home.Host.Loop.World.Events.Selected = button.Exists() ? button.Object : null;
                press(point);
            }

            _home.Settle();

            Assert.True(windows <= 1 && payments <= 1, $"'{name}' opened {windows} windows and made {payments} payments.");
        }
    }

    private static string Describe(Button button) => button.Object.GetComponentInParent<Selector>() is null
        ? button.Object.GetComponentInChildren<Text>()?.PlainContent ?? button.Object.Name
        : button.Object.Name;

    /// <summary>Goes there anew, and tells what can be pressed.</summary>
    private Button[] Open(string place)
    {
        var (host, (create, way)) = (_home.Host, Places[place]);
        host.StepUntil(() =>
        {
            if (_home.OpenWindows > 0)
            {
                _home.Player.Press(Key.Escape);
            }

            return _home.OpenWindows == 0;
        });
        _home.Own(_home.Loaves(2), _home.Loaves(2));
        if (create is null)
        {
            host.GoTo<RanchPage>(PageGroupNames.RanchKey);
            _home.Settle();
        }
        else
        {
            _home.Show<object>(create(_home.Dialogs));
        }

        foreach (var key in way)
        {
            _home.Player.Press(key);
            _home.Settle();
        }

        Assert.Equal(create is null ? 0 : way.Count(static key => key != Key.Up) + 1, _home.OpenWindows);
        var front = host.Scene.DialogManager.CurrentDialog?.Object ?? host.AwaitPage<RanchPage>().Object;
        return [.. front.GetComponentsInChildren<Button>().Where(GamePadController.IsButtonClickable)];
    }
}

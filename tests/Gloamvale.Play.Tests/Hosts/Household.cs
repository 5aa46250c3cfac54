using GeneratedCommon;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Home;
using Quarn;
using TaskNavigation.Behaviours;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests;

/// <summary>The real program at the home of somebody who has finished the tutorial, may enter every dungeon and owns nothing.</summary>
internal sealed class Household : IDisposable
{
    private readonly DataFolder _folder = new();
    private readonly Device _device;

    public Household(Device device = Device.Mouse, TimeProvider? clock = null)
    {
        _device = device;
        Host = Start(clock);
        Host.AwaitPage<PageViewBase>();
        Game.SaveOnce(() =>
        {
            foreach (var dungeon in Game.Masters.Dungeons)
            {
                SetRecord(dungeon, new() { AchievedCount = dungeon.IsTutorial ? 1 : 0 });
            }
        });
        Host.GoTo<HomePage>(PageGroupNames.HomeKey);
        AwaitHome();
        Own([], []);
    }

    public GameHost Host { get; private set; }

    public DialogModelFactory Dialogs => new(Game);

    public string Folder => _folder.Path;

    public GameModel Game => Host.Game;

    public ItemModel Items => Game.ItemModel;

    public Hands Hands => Host.Hands;

    public HeadlessPlayer Player => Host.Player;

    public int HeroId => Game.CharacterModel.LatestSelectedCharacterId;

    public string[] Bag => [.. Items.BaggageItems.Items.Select(static item => item.ItemMaster!.Name)];

    public string[] Storehouse => [.. Items.StorehouseItems.Items.Select(static item => item.ItemMaster!.Name)];

    public int OpenWindows => FindAll<DialogBase>().Length;

    public T[] FindAll<T>()
        where T : class => [.. Host.Loop.World.Roots.SelectMany(static root => root.GetComponentsInChildren<T>())];

    /// <summary>The first thing of a kind that can be sold.</summary>
    public ItemMaster Some(ItemCategoryType type) => Game.Masters.Items.First(item => item.Type == type && !item.IsDisableSale);

    public ItemMaster[] Loaves(int count) => [.. Enumerable.Repeat(Some(ItemCategoryType.Food), count)];

    public void Own(ItemMaster[] bag, ItemMaster[] storehouse)
    {
        Item[] all = [.. bag.Concat(storehouse).Select(static (master, i) => new Item(i + 1, master.Id, 0, null, false)).With(Game.Masters)];
        Items.ResetItems(all[bag.Length..], all[..bag.Length], []);
    }

    public void SetRecord(DungeonMaster dungeon, ActionRecordDungeon record)
    {
        (record.MasterId, record.Unlocked) = (dungeon.Id, true);
        Game.Change(SyncDifference.Update(nameof(SyncRepository.DungeonRecords), record));
    }

    /// <summary>Ends the program and starts it again.</summary>
    public void Restart(TimeProvider? clock = null)
    {
        Host.Dispose();
        Host = Start(clock);
        Host.GoTo<HomePage>(PageGroupNames.HomeKey);
        AwaitHome();
    }

    /// <summary>Opens a window over the home.</summary>
    public Task<T?> Show<T>(object model)
    {
        var answer = Host.AwaitPage<HomePage>().GetDialogGroup().ShowAsync<T>(model);
        Settle();
        return answer;
    }

    public T Answer<T>(Task<T> window)
    {
        Host.StepUntil(() => window.IsCompleted);
        return window.Result;
    }

    /// <summary>Clicks texts one after the other, each as soon as its window takes answers.</summary>
    public void Click(params string[] texts)
    {
        foreach (var text in texts)
        {
            Host.Await(text);
            Player.Click(text);
            Settle();
        }
    }

    /// <summary>Lets windows open and close.</summary>
    public void Settle() => Host.Loop.Step(20);

    /// <summary>Closes whatever comes up, such as results and gifts, until the home has been free for a second.</summary>
    public void AwaitHome()
    {
        var freeFrames = 0;
        CloseWindowsUntil(() =>
        {
            freeFrames = OpenWindows == 0 && Host.Scene.GroupNavigator.CurrentPage is HomePage && !Host.Scene.LoadingIndicator.IsLoading ? freeFrames + 1 : 0;
            return freeFrames > 60;
        });
    }

    /// <summary>Closes each window that comes up.</summary>
    public void CloseWindowsUntil(Func<bool> isDone) => Host.StepUntil(() =>
    {
        if (FindAll<DialogBase>() is [.., { IsLoaded: true } window])
        {
            Hands.Dismiss(window);
            Settle();
        }

        return isDone() && OpenWindows == 0;
    });

    public void Dispose()
    {
        Host.Dispose();
        _folder.Dispose();
    }

    private GameHost Start(TimeProvider? clock) => new(_folder.Path, _device, new TimeService([]) { Clock = clock ?? TimeProvider.System });
}

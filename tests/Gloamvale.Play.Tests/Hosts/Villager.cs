using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Home;
using Quarn;
using TaskNavigation.Behaviours;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests;

/// <summary>Brings a player of the whole program to the village.</summary>
internal static class Villager
{
    public const int Cellar = 1;
    public const int Gloamwell = 2;
    public const int Levee = 6;

    extension(GameHost host)
    {
        /// <summary>The models of the open windows.</summary>
        public object[] Windows =>
            [.. host.Loop.World.Roots.SelectMany(static root => root.GetComponentsInChildren<DialogBase>()).Select(static dialog => dialog.DataContext).OfType<object>()];

        /// <summary>Whether the village's buttons can be pressed.</summary>
        public bool IsVillageFree => host.Loop.World.Find<HomeView>()?.Object.GetComponent<CanvasGroup>() is { Interactable: true };

        /// <summary>Counts a run as if it had just been played.</summary>
        public AdventureResult Finish(int dungeonId, DungeonResultType type = DungeonResultType.GameClear)
        {
            host.AwaitPage<PageViewBase>();
            var result = new AdventureResult { DungeonMasterId = dungeonId, CharacterMasterId = 1, ResultType = type, Date = DateTimeOffset.Now };
            result.SetRepository(host.Game.Masters);
            host.Game.DungeonModel.AddAdventureResult(type, result);
            return result;
        }

        /// <summary>Ends when the greeting begins.</summary>
        public void ComeHome(AdventureResult? result = null)
        {
            host.AwaitPage<PageViewBase>();
            _ = host.Scene.GroupNavigator.NavigateAsync(PageGroupNames.HomeKey, new HomeGroupModel(host.Game, result));
            host.AwaitPage<HomePage>();
        }

        /// <summary>Comes home after the tutorial, with every gift opened before.</summary>
        public void Settle()
        {
            host.Finish(Cellar);
            var home = host.Game.HomeModel;
            foreach (var gift in home.OneTimeGifts.ToArray())
            {
                home.OpenOneTimeGift(gift.Id);
            }

            home.OpenDailyGift(host.Game.TimeService.Now);
            host.ComeHome();
            host.AwaitVillage();
        }

        public void AwaitVillage() => host.StepUntil(() => host.IsVillageFree);

        /// <summary>Waits for a window, and until it takes answers.</summary>
        public TModel AwaitWindow<TModel>()
        {
            host.StepUntil(() => host.Windows.OfType<TModel>().Any());
            host.Loop.Step(20);
            return host.Windows.OfType<TModel>().Single();
        }
    }
}

/*
 * Joins the village's view to its model for as long as the page lives. The template builds a fresh
 * view for each page, and the constructor pairs model properties with the view's setters.
 * InitializeAsync then hands the view its model, and LoadedIterator runs the greeting once the
 * page is loaded. The Await methods pass the view's own tasks on to whoever drives the navigation.
 */
using System.Collections;
using TaskNavigation.Behaviours;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The village. It keeps its view in step with the model, and greets the player with whatever has become due.</summary>
public sealed partial class HomePage : PageViewBase, INonrecyclablePage, IDialogUser
{
    private HomePage(HomeViewBase view)
    {
        // The lambdas below put off reading ViewModel, because the constructor itself sets no
        // DataContext.
        View = view;
        Show(() => ViewModel.Gold, view.SetGold);
        Show(() => ViewModel.Medal, view.SetMedal);
        Show(() => ViewModel.RemainingTime, view.SetRemainingTime);
        Show(() => ViewModel.IsNewSellingItem, view.SetIsNewSellingItem);
        Show(() => ViewModel.IsNewDungeonItem, view.SetIsNewDungeonItem);
        Show(() => ViewModel.CanAcquisitionBread, view.SetCanAcquisitionBread);
        Show(() => ViewModel.IsBoosting, view.SetIsBoosting);
        Show(() => ViewModel.HasFreeMedals, view.SetHasFreeMedals);
    }

    public static Template Template { get; } = Template.For("Pages/HomePage", static () =>
    {
        var page = new QuarnObject("HomePage", RectTransform.Fill());
        return page.AddComponent(new HomePage(HomeView.Create(page)));
    });

    public HomeViewBase View { get; }

    /// <summary>The village is made of sprites, which can't fade with the page: the scene's cover lifts instead.</summary>
    public override bool HasFadeIn => false;

    protected override IEnumerator LoadedIterator
    {
        // The greeting goes through the view's RunAloneAsync, as do the flows that its buttons
        // start.
        get { yield return View.RunAloneAsync(() => GreetAsync(ViewModel, NavigationToken)); }
    }

    private HomePageModel ViewModel => (HomePageModel)DataContext!;

    public Task<DungeonGroupModelParameter> AwaitClickDungeonButton(CancellationToken ct) => View.AwaitClickDungeonButton(ct);

    public Task<ExpeditionResult> AwaitExpeditionFinished(CancellationToken ct) => View.AwaitExpeditionFinished(ct);

    public Task AwaitStartUp(CancellationToken ct) => View.AwaitStartUp(ct);

    public Task AwaitClickRanchButton(CancellationToken ct) => View.AwaitClickRanch(ct);

    protected override async Task InitializeAsync(CancellationToken ct)
    {
        // SetBinding waits for the view's own initialization, since it works on the view's
        // controls.
        await View.InitializedTask;
        View.SetBinding(ViewModel, ct);
    }
}

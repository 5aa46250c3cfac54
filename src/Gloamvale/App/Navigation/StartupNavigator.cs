using TaskNavigation.Navigation;
using TaskStateMachine;
using Transition = TaskStateMachine.Transition;

namespace Pelvane.Gloamvale.Pages.Startup;

/// <summary>Shows the title, and leads on to where its start button has decided.</summary>
public sealed class StartupNavigator(StartupGroupModel model, Func<object?, PageNavigatorBase, Transition>? commonTransition = null)
    : GroupModelStateMachinePageNavigatorBase<StartupGroupModel>(model)
{
    protected override void Initialize() => AddState(StartupVisualState.StartupTitle, RunStartupTitle);

    protected override Transition? GetCommonTransition(object? dataContext, PageNavigatorBase pageNavigator) =>
        commonTransition?.Invoke(dataContext, pageNavigator);

    private Task<TransitionKey?> RunStartupTitle(CancellationToken ct) =>
        RunAsync<StartupTitlePage>(GroupModel.GetStartupTitle(), StartupTitleTransition, ct);

    private Transition StartupTitleTransition(StartupTitlePage page) => [Transition.Item(page.AwaitGameStart, GetKey)];

    private TransitionKey GetKey(NavigationType type) => type switch
    {
        NavigationType.Refresh => new TransitionKey(PageGroupNames.StartupTitleKey),
        NavigationType.Dungeon => new TransitionKey(PageGroupNames.DungeonKey),
        NavigationType.Tutorial => new TransitionKey(PageGroupNames.DungeonKey, GroupModel.CreateTutorialDungeonGroupModel()),
        NavigationType.Opening => new TransitionKey(PageGroupNames.DungeonKey, GroupModel.CreateOpeningDungeonGroupModel()),
        _ => new TransitionKey(PageGroupNames.HomeKey),
    };
}

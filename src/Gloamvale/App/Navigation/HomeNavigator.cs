using Pelvane.Gloamvale.Pages.Dungeon;
using TaskNavigation.Navigation;
using TaskStateMachine;
using Transition = TaskStateMachine.Transition;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Shows the village, and leads on from there.</summary>
public sealed class HomeNavigator(HomeGroupModel model, Func<object?, PageNavigatorBase, Transition>? commonTransition = null)
    : GroupModelStateMachinePageNavigatorBase<HomeGroupModel>(model)
{
    protected override void Initialize() => AddState(HomeVisualState.Home, RunHome);

    protected override Transition? GetCommonTransition(object? dataContext, PageNavigatorBase pageNavigator) =>
        commonTransition?.Invoke(dataContext, pageNavigator);

    private static TransitionKey ToDungeon(DungeonGroupModel dungeon) => new(PageGroupNames.DungeonKey, dungeon);

    private Task<TransitionKey?> RunHome(CancellationToken ct) => RunAsync<HomePage>(GroupModel.GetHome(), HomeTransition, ct);

    private Transition HomeTransition(HomePage page) =>
    [
        Transition.Item(page.AwaitClickDungeonButton, request => ToDungeon(CreateDungeonGroupModel(request))),
        Transition.Item(page.AwaitExpeditionFinished, result => ToDungeon(GroupModel.CreateDungeonGroupModel(result))),
        Transition.Item(page.AwaitStartUp, static () => new TransitionKey(PageGroupNames.StartupTitleKey)),
        Transition.Item(page.AwaitClickRanchButton, static () => new TransitionKey(PageGroupNames.RanchKey)),
    ];

    private DungeonGroupModel CreateDungeonGroupModel(DungeonGroupModelParameter request) => request.ExecMode switch
    {
        DungeonGroupModel.ExecMode.Opening => GroupModel.CreateOpeningDungeonGroupModel(),
        DungeonGroupModel.ExecMode.DungeonReplay => GroupModel.CreateDungeonGroupModel(request.AdventureResult!),
        _ => GroupModel.CreateDungeonGroupModel(request.DungeonMasterId, request.CharacterMasterId, request.SelectedFloorNumber, request.PlayerLevel),
    };
}

using Pelvane.Gloamvale.Pages.Home;
using TaskNavigation.Navigation;
using TaskStateMachine;
using Transition = TaskStateMachine.Transition;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Shows the dungeon's page, and leads on from there.</summary>
public sealed class DungeonNavigator(DungeonGroupModel model, Func<object?, PageNavigatorBase, Transition>? commonTransition = null)
    : GroupModelStateMachinePageNavigatorBase<DungeonGroupModel>(model)
{
    protected override void Initialize() => AddState(DungeonVisualState.Dungeon, RunDungeon);

    protected override Transition? GetCommonTransition(object? dataContext, PageNavigatorBase pageNavigator) =>
        commonTransition?.Invoke(dataContext, pageNavigator);

    private Task<TransitionKey?> RunDungeon(CancellationToken ct) => RunAsync<DungeonPage>(GroupModel.GetDungeon(), DungeonTransition, ct);

    private Transition DungeonTransition(DungeonPage page) => [Transition.Item(page.AwaitReturn, GetKey)];

    private TransitionKey GetKey(HomeGroupModelParameter parameter) => parameter.NavigationType switch
    {
        NavigationType.Title => new TransitionKey(PageGroupNames.StartupTitleKey),

        // Whoever only watches the opening again must not land in the tutorial with his bag: it can't be given up.
        NavigationType.Tutorial when !GroupModel.Game.DungeonModel.IsTutorialCleared =>
            new TransitionKey(PageGroupNames.DungeonKey, GroupModel.CreateModelForTutorial()),
        _ => new TransitionKey(PageGroupNames.HomeKey, GroupModel.CreateModel(parameter.AdventureResult)),
    };
}

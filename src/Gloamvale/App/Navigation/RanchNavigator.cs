using TaskNavigation.Navigation;
using TaskStateMachine;
using Transition = TaskStateMachine.Transition;

namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>Shows the ranch, anew for each kind of monsters, until the player goes back.</summary>
public sealed class RanchNavigator(RanchGroupModel model, Func<object?, PageNavigatorBase, Transition>? commonTransition = null)
    : GroupModelStateMachinePageNavigatorBase<RanchGroupModel>(model)
{
    protected override void Initialize() => AddState(RanchVisualState.Ranch, RunRanch);

    protected override Transition? GetCommonTransition(object? dataContext, PageNavigatorBase pageNavigator) =>
        commonTransition?.Invoke(dataContext, pageNavigator);

    private Task<TransitionKey?> RunRanch(CancellationToken ct) => RunAsync<RanchPage>(GroupModel.GetRanch(), RanchTransition, ct);

    private Transition RanchTransition(RanchPage page) =>
    [
        Transition.Item(page.AwaitReturn, static () => RanchVisualState.Close),
        Transition.Item(page.AwaitPageChange, type => new TransitionKey(PageGroupNames.RanchKey, GroupModel.CreateRanchGroupModel(type))),
    ];
}

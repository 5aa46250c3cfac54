/*
 * Spares the pages of a group from naming their data context: the shorter overloads here pass
 * GroupModel to the inherited ones that take a data context. A page that needs another context
 * calls those directly.
 */
using TaskNavigation.Behaviours;
using TaskStateMachine;

namespace TaskNavigation.Navigation;

/// <summary>A group with a model, which its pages show unless they are given another data context.</summary>
public abstract class GroupModelStateMachinePageNavigatorBase<TGroupModel>(TGroupModel model) : StateMachinePageNavigatorBase
{
    protected TGroupModel GroupModel { get; } = model;

    /// <summary>
    /// The extra first argument selects the inherited overload, so this does not call itself.
    /// </summary>
    protected Task<TransitionKey?> RunAsync<TPage>(Func<TPage, Transition> transition, CancellationToken ct)
        where TPage : PageViewBase => RunAsync(GroupModel, transition, ct);

    protected Task<TransitionKey?> RunInPageAsync<TPage>(StateMachine.TransitionFunc func, CancellationToken ct)
        where TPage : PageViewBase => RunInPageAsync<TPage>(GroupModel, func, ct);

    protected Task<TransitionKey?> RunInPageAsync<TPage>(Func<TPage, Transition> transition, CancellationToken ct)
        where TPage : PageViewBase => RunAsync(GroupModel, transition, ct);
}

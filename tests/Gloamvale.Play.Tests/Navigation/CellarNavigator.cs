/*
 * Runs the cellar page as its only state, and turns a click on the page's button into the
 * transition that goes back.
 */
using TaskNavigation.Navigation;
using TaskStateMachine;
using PageTransition = TaskStateMachine.Transition;

namespace Gloamvale.Play.Tests.Navigation;

internal sealed class CellarNavigator(object model) : GroupModelStateMachinePageNavigatorBase<object>(model)
{
    protected override void Initialize() => AddState(1, ct => RunAsync<CellarPage>(
        static page => [PageTransition.Item(page.LeaveAsync, static _ => TransitionKey.GroupBack)], ct));
}

/*
 * Runs the hall page as its only state, and turns a click on its cellar button into a transition
 * to the cellar.
 */
using TaskNavigation.Navigation;
using TaskStateMachine;
using PageTransition = TaskStateMachine.Transition;

namespace Gloamvale.Play.Tests.Navigation;

internal sealed class HallNavigator(LanternHall hall) : GroupModelStateMachinePageNavigatorBase<LanternHall>(hall)
{
    protected override void Initialize() => AddState(1, ct => RunAsync<HallPage>(
        static page => [PageTransition.Item(page.LeaveAsync, static _ => new TransitionKey("Cellar"))], ct));
}

using TaskNavigation.Navigation;
using TaskStateMachine;
using PageTransition = TaskStateMachine.Transition;

namespace Gloamvale.Play.Tests.Kit;

internal sealed class KitNavigator(KitGame game) : GroupModelStateMachinePageNavigatorBase<KitGame>(game)
{
    protected override void Initialize() => AddState(1, ct => RunAsync<KitPage>(
        static page => [PageTransition.Item(page.LeaveAsync, static _ => new TransitionKey("Hall"))], ct));
}

using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using TaskNavigation.Navigation;
using TaskStateMachine;

namespace PvCommon.Tests.Navigation;

/// <summary>A group of two pages, which the back key leaves.</summary>
internal sealed class FarmNavigator(object model, Subject<Null?> backKey) : GroupModelStateMachinePageNavigatorBase<object>(model)
{
    private const int Ranch = 2;

    protected override void Initialize()
    {
        AddState(1, ct => RunInPageAsync<HomePage>(static page => [Transition.Item(page.AwaitNavigatedTo, static key => key)], ct));
        AddState(Ranch, ct => RunInPageAsync<RanchPage>(
            async token => await ((TestPage)CurrentPage!).AwaitNavigatedTo(token), ct));
    }

    protected override Transition GetCommonTransition(object? dataContext, PageNavigatorBase pageNavigator) =>
        [Transition.Item(ct => backKey.ToFirstTask(ct), static _ => TransitionKey.PageBack)];
}

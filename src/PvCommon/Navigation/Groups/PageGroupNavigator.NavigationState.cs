using Quarn;
using TaskNavigation.Navigation;
using TaskStateMachine;

namespace TaskNavigation.GroupNavigation;

public sealed partial class PageGroupNavigator
{
    /// <summary>One run of one group.</summary>
    private sealed class NavigationState(PageGroupItem item, IPageNavigatorBase navigator, object? viewModel, IReadOnlyList<int>? stateStack)
    {
        private readonly CancellationTokenSource _cancel = new();
        private Task<GroupTransition?> _completion = Task.FromResult<GroupTransition?>(null);
        private long _start;

        public string Key => item.Key;

        public bool SkipsHistory => item.SkipsHistory;

        public IPageNavigatorBase Navigator => navigator;

        public object? ViewModel => viewModel;

        public bool IsCanceled => _cancel.IsCancellationRequested;

        public TimeSpan RunningTime => Time.Provider.GetElapsedTime(_start);

        public Task<GroupTransition?> Start()
        {
            _start = Time.Provider.GetTimestamp();
            return _completion = navigator.RunAsync(stateStack, _cancel.Token);
        }

        /// <summary>Ends the run and waits until its last page is gone.</summary>
        public Task Stop()
        {
            _cancel.Cancel();
            return _completion;
        }

        /// <summary>Forgets how the run ended, so that nobody hears of one failure twice.</summary>
        public void Settle() => _completion = Task.FromResult<GroupTransition?>(null);

        public PageGroupHistory ToHistory() => new(Key, navigator.StateStack, viewModel);
    }
}

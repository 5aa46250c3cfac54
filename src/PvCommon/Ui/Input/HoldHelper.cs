using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using Quarn;

namespace PvCommon.Input;

/// <summary>Tells short presses from long ones.</summary>
public sealed class HoldHelper
{
    public const int HoldThresholdmilliSec = 300;

    private readonly Subject<EventType> _onEvent = new();
    private TaskCompletionSource<Null?>? _press;
    private CancellationTokenSource? _cts;

    public enum EventType
    {
        Click = 0,
        ShortClick = 1,
        Hold = 2,
    }

    /// <summary>A short press gives a short click and a click; a long one a hold, and a click when it ends.</summary>
    public IObservable<EventType> OnEvent => _onEvent;

    public void OnPress(bool isPressed)
    {
        if (isPressed)
        {
            _cts?.Cancel();
            _cts = new CancellationTokenSource();
            _press = new TaskCompletionSource<Null?>();
            JudgeAsync(_press, _cts.Token).FireAndForget();
        }
        else
        {
            var press = _press;
            _press = null;
            press?.TrySetResult(null);
        }
    }

    /// <summary>The press doesn't count any more.</summary>
    public void Cancel()
    {
        _press = null;
        _cts?.Cancel();
    }

    private async Task JudgeAsync(TaskCompletionSource<Null?> press, CancellationToken ct)
    {
        using var registration = ct.Register(press);
        var delay = Task.Delay(TimeSpan.FromMilliseconds(HoldThresholdmilliSec), Time.Provider, ct);
        var first = await Task.WhenAny(press.Task, delay);
        if (first.IsCanceled)
        {
            return;
        }

        _onEvent.OnNext(first == delay ? EventType.Hold : EventType.ShortClick);
        await press.Task;
        _onEvent.OnNext(EventType.Click);
    }
}

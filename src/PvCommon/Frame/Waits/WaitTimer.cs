using PvCommon.Timeline;

namespace PvCommon;

/// <summary>Ends once the clock has passed the time of the call plus the delay.</summary>
internal sealed class WaitTimer(
    IClock clock, TimeSpan delay, CancellationToken longLivedCancellation, CancellationToken shortLivedCancellation)
    : Wait(longLivedCancellation, shortLivedCancellation)
{
    private readonly TimeSpan _end = clock.CurrentTime + delay;
    private bool _isDisposed;

    public override bool IsDisposed => _isDisposed;

    public override void Update()
    {
        if (!_isDisposed && (IsCancelled || clock.CurrentTime > _end))
        {
            _isDisposed = true;
            CompleteTask();
        }
    }
}

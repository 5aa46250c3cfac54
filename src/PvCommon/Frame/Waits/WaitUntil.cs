/*
 * Polls a condition once per update and completes the wait when the condition holds or the wait is
 * cancelled.
 */
namespace PvCommon;

/// <summary>Ends in the first update in which the condition holds.</summary>
internal sealed class WaitUntil(
    Predicate<object?> isCompleted,
    object? state,
    CancellationToken longLivedCancellation,
    CancellationToken shortLivedCancellation)
    : Wait(longLivedCancellation, shortLivedCancellation)
{
    private bool _isDisposed;

    public override bool IsDisposed => _isDisposed;

    public override void Update()
    {
        // Cancellation is tested first, so the predicate is not called once the wait is cancelled.
        if (!_isDisposed && (IsCancelled || isCompleted(state)))
        {
            // Set before CompleteTask, so an Update called from within the completion does
            // nothing.
            _isDisposed = true;
            CompleteTask();
        }
    }
}

namespace PvCommon;

/// <summary>Updates another item until that one is over; cancelling disposes it.</summary>
internal sealed class UpdateUntil(
    IUpdatable inner, CancellationToken longLivedCancellation, CancellationToken shortLivedCancellation)
    : Wait(longLivedCancellation, shortLivedCancellation)
{
    public override bool IsDisposed => inner.IsDisposed;

    public override void Update()
    {
        try
        {
            if (!inner.IsDisposed)
            {
                inner.Update();
            }
        }
        finally
        {
            // An item that fails in every update can still be cancelled.
            if (!inner.IsDisposed && IsCancelled)
            {
                inner.Dispose();
            }

            if (inner.IsDisposed)
            {
                CompleteTask();
            }
        }
    }

    public override void Dispose() => inner.Dispose();
}

namespace PvCommon;

/// <summary>Ends in the update after the given number of frames. With a negative number, it only ends when it is disposed.</summary>
internal sealed class FrameCounter(int frame) : IUpdatable
{
    private int _frame = frame;

    public bool IsDisposed { get; private set; }

    public void Update()
    {
        if (_frame < 0)
        {
            return;
        }

        IsDisposed |= _frame == 0;
        _frame--;
    }

    public void Dispose() => IsDisposed = true;
}

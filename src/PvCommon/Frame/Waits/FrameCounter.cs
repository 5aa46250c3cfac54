namespace PvCommon;

/// <summary>Is over after one update more than its number of frames; a negative number never ends by itself.</summary>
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

namespace PvCommon.Updatables;

public abstract class AwaitableInstruction<T> : AwaitableInstruction
{
    public T Result { get; private set; } = default!;

    public new AwaitableInstructionAwaiter<T> GetAwaiter() => new(this);

    protected void Complete(T result)
    {
        // First, or a refused second result would replace the first.
        ObjectDisposedException.ThrowIf(IsDisposed, this);
        Result = result;
        Complete();
    }
}

/*
 * Hands out an instruction that ends when its owner calls SetResult, not through its updates. The
 * plain source wraps a generic one whose result is null.
 */
namespace PvCommon.Updatables;

/// <summary>An instruction that is completed from outside.</summary>
public sealed class AwaitableInstructionCompletionSource
{
    private readonly AwaitableInstructionCompletionSource<Null?> _source = new();

    public AwaitableInstruction AwaitableInstruction => _source.AwaitableInstruction;

    public void SetResult() => _source.SetResult(null);
}

/// <inheritdoc cref="AwaitableInstructionCompletionSource"/>
public sealed class AwaitableInstructionCompletionSource<T>
{
    private readonly AwaitableInstructionImpl _instruction = new();

    public AwaitableInstruction<T> AwaitableInstruction => _instruction;

    public void SetResult(T result) => _instruction.SetResult(result);

    private sealed class AwaitableInstructionImpl : AwaitableInstruction<T>
    {
        /// <summary>
        /// Opens the protected Complete to the source. A second result, or one after a
        /// cancellation, throws ObjectDisposedException.
        /// </summary>
        public void SetResult(T result) => Complete(result);
    }
}

/*
 * Awaits an instruction without throwing for its outcome. Both awaiters wait as the ordinary ones
 * do and differ only in GetResult, which looks at the instruction's exception and not at
 * IsCanceled.
 */
using System.Runtime.CompilerServices;
using SystemAsync;

namespace PvCommon.Updatables;

/// <summary>Gives a fault as a value. A cancellation looks like success.</summary>
public readonly struct NoThrowAwaitableInstructionAwaiter(AwaitableInstruction instruction) : INotifyCompletion
{
    public bool IsCompleted => instruction.IsCompleted;

    /// <summary>
    /// Returning itself lets the value that NoThrow gives be awaited directly.
    /// </summary>
    public NoThrowAwaitableInstructionAwaiter GetAwaiter() => this;

    public void OnCompleted(Action continuation) => instruction.SetContinutionForAwait(continuation);

    /// <summary>
    /// The fault is put inside a new exception, so a caller finds the real one in InnerException.
    /// </summary>
    public ResultOrException GetResult() =>
        instruction.Exception is { } exception ? ResultOrException.FromException(new(exception)) : ResultOrException.GetResult();
}

/// <inheritdoc cref="NoThrowAwaitableInstructionAwaiter"/>
public readonly struct NoThrowAwaitableInstructionAwaiter<T>(AwaitableInstruction<T> instruction) : INotifyCompletion
{
    public bool IsCompleted => instruction.IsCompleted;

    public NoThrowAwaitableInstructionAwaiter<T> GetAwaiter() => this;

    public void OnCompleted(Action continuation) => instruction.SetContinutionForAwait(continuation);

    /// <summary>
    /// A cancelled instruction yields its Result as it stands, which is the default if none was
    /// set: 0 for an int, for example.
    /// </summary>
    public ResultOrException<T> GetResult() =>
        instruction.Exception is { } exception
            ? ResultOrException<T>.FromException(new(exception))
            : ResultOrException.GetResult(instruction.Result);
}

/*
 * Awaits an instruction whose cancellation is an expected outcome. Both awaiters wait as the
 * ordinary ones do; GetResult first throws any fault and then tells a cancellation from a success.
 */
using System.Runtime.CompilerServices;
using SystemAsync;

namespace PvCommon.Updatables;

/// <summary>Gives a cancellation as a value, and throws a fault.</summary>
public readonly struct NoThrowOnCancelAwaitableInstructionAwaiter(AwaitableInstruction instruction) : INotifyCompletion
{
    public bool IsCompleted => instruction.IsCompleted;

    public NoThrowOnCancelAwaitableInstructionAwaiter GetAwaiter() => this;

    public void OnCompleted(Action continuation) => instruction.SetContinutionForAwait(continuation);

    public ResultOrCancel GetResult()
    {
        // Keeps the stack trace of the original fault, and leaves only success and cancellation
        // for the next line.
        instruction.ThrowIfFaulted();
        return instruction.IsCanceled ? ResultOrCancel.Canceled : ResultOrCancel.GetResult();
    }
}

/// <inheritdoc cref="NoThrowOnCancelAwaitableInstructionAwaiter"/>
public readonly struct NoThrowOnCancelAwaitableInstructionAwaiter<T>(AwaitableInstruction<T> instruction) : INotifyCompletion
{
    public bool IsCompleted => instruction.IsCompleted;

    public NoThrowOnCancelAwaitableInstructionAwaiter<T> GetAwaiter() => this;

    public void OnCompleted(Action continuation) => instruction.SetContinutionForAwait(continuation);

    /// <summary>
    /// Result is read only when the instruction wasn't cancelled, so a default value can't pass for
    /// a real one.
    /// </summary>
    public ResultOrCancel<T> GetResult()
    {
        instruction.ThrowIfFaulted();
        return instruction.IsCanceled ? ResultOrCancel<T>.Canceled : ResultOrCancel.GetResult(instruction.Result);
    }
}

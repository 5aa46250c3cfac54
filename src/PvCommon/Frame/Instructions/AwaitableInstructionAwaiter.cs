/*
 * Connects await to an instruction: a finished one is read at once, otherwise the rest of the
 * awaiting method is stored in the instruction until its disposal runs it. GetResult then turns
 * the final state into a return or an exception.
 */
using System.Runtime.CompilerServices;

namespace PvCommon.Updatables;

/// <summary>Throws a fault or a cancellation.</summary>
public readonly struct AwaitableInstructionAwaiter(AwaitableInstruction instruction) : INotifyCompletion
{
    public bool IsCompleted => instruction.IsCompleted;

    public void OnCompleted(Action continuation) => instruction.SetContinutionForAwait(continuation);

    public void GetResult()
    {
        instruction.ThrowIfFaulted();
        if (instruction.IsCanceled)
        {
            throw new OperationCanceledException();
        }
    }
}

/// <inheritdoc cref="AwaitableInstructionAwaiter"/>
public readonly struct AwaitableInstructionAwaiter<T>(AwaitableInstruction<T> instruction) : INotifyCompletion
{
    public bool IsCompleted => instruction.IsCompleted;

    public void OnCompleted(Action continuation) => instruction.SetContinutionForAwait(continuation);

    public T GetResult()
    {
        // Throws first, because after a fault or a cancellation Result may still be only the
        // default value.
        new AwaitableInstructionAwaiter(instruction).GetResult();
        return instruction.Result;
    }
}

/*
 * Chooses how an await reports the end of an instruction: as a value in every case, or with only
 * faults thrown. FireAndForget builds on the first of these to watch an instruction that nobody
 * awaits.
 */
using GeneratedCommon.ApplicationModel;

namespace PvCommon.Updatables;

public static class AwaitableInstructionExtensions
{
    public static NoThrowAwaitableInstructionAwaiter NoThrow(this AwaitableInstruction instruction) => new(instruction);

    public static NoThrowAwaitableInstructionAwaiter<T> NoThrow<T>(this AwaitableInstruction<T> instruction) => new(instruction);

    public static NoThrowOnCancelAwaitableInstructionAwaiter NoThrowOnCancel(this AwaitableInstruction instruction) => new(instruction);

    public static NoThrowOnCancelAwaitableInstructionAwaiter<T> NoThrowOnCancel<T>(this AwaitableInstruction<T> instruction) => new(instruction);

    /// <summary>Reports a fault, never a cancellation. Somebody still has to update the instruction.</summary>
    public static async void FireAndForget(this AwaitableInstruction? instruction)
    {
        // NoThrow wraps the fault in another exception, so the inner one is what gets reported. A
        // cancellation has no exception and ends here silently, as does a null instruction.
        if (instruction != null && (await instruction.NoThrow()).Exception?.InnerException is { } exception)
        {
            Application.Current.ReportUnhandledException(exception);
        }
    }
}

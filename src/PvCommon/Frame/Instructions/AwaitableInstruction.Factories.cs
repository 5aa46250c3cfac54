using SystemAsync;

namespace PvCommon.Updatables;

public abstract partial class AwaitableInstruction
{
    public static readonly AwaitableInstruction CompletedInstruction = FromResult<Null?>(null);

    public static AwaitableInstruction<T> FromResult<T>(T result)
    {
        var source = new AwaitableInstructionCompletionSource<T>();
        source.SetResult(result);
        return source.AwaitableInstruction;
    }

    public static AwaitableInstruction FromException(Exception? exception) => FromException<Null?>(exception);

    public static AwaitableInstruction<T> FromException<T>(Exception? exception)
    {
        var instruction = new AwaitableInstructionCompletionSource<T>().AwaitableInstruction;
        instruction.SetException(exception);
        return instruction;
    }

    /// <summary>Finishes at the first update after the task has, or when the token is cancelled.</summary>
    public static AwaitableInstruction FromTask(Task task, CancellationToken ct = default) =>
        new TaskWaitInstruction<Null?>(task, static () => null, ct);

    /// <inheritdoc cref="FromTask(Task, CancellationToken)"/>
    public static AwaitableInstruction<T> FromTask<T>(Task<T> task, CancellationToken ct = default) =>
        new TaskWaitInstruction<T>(task, () => task.Result, ct);

    /// <summary>Updates the members until all have finished. A cancelled one cancels it; a fault is not passed on.</summary>
    public static AwaitableInstruction WhenAll(params AwaitableInstruction[] instructions) => new Combination(instructions, needsAll: true);

    /// <summary>Like <see cref="WhenAll"/>, but the first member that finishes ends it and cancels the others.</summary>
    public static AwaitableInstruction WhenAny(params AwaitableInstruction[] instructions) => new Combination(instructions, needsAll: false);

    private sealed class TaskWaitInstruction<T> : AwaitableInstruction<T>
    {
        private readonly Task _task;
        private readonly Func<T> _getResult;
        private readonly CancellationTokenRegistration _registration;

        public TaskWaitInstruction(Task task, Func<T> getResult, CancellationToken ct)
        {
            ArgumentNullException.ThrowIfNull(task);
            (_task, _getResult) = (task, getResult);
            _registration = ct.Register(Finish);
        }

        public override void Update(in UpdateTime time)
        {
            base.Update(time);
            if (_task.IsCompleted)
            {
                Finish();
            }
        }

        public override void Dispose()
        {
            _registration.Dispose();
            base.Dispose();
        }

        private void Finish()
        {
            if (_task.IsCompletedSuccessfully)
            {
                Complete(_getResult());
            }
            else
            {
                SetException(_task.IsCanceledRecursively() ? null : _task.Exception?.InnerException);
            }
        }
    }

    private sealed class Combination : AwaitableInstruction
    {
        private readonly AwaitableInstruction[] _instructions;
        private readonly bool _needsAll;

        public Combination(AwaitableInstruction[] instructions, bool needsAll)
        {
            ArgumentNullException.ThrowIfNull(instructions);
            (_instructions, _needsAll) = (instructions, needsAll);
            Array.ForEach(instructions, x => x.SetContinutionForAwait(OnMemberFinished));
            if (instructions is [])
            {
                Finish(isCanceled: !needsAll);
            }
        }

        public override void Update(in UpdateTime time)
        {
            base.Update(time);
            foreach (var member in _instructions)
            {
                if (!member.IsDisposed)
                {
                    member.Update(time);
                }
            }
        }

        public override void Dispose()
        {
            foreach (var member in _instructions.Where(static x => !x.IsDisposed))
            {
                member.Dispose();
            }

            base.Dispose();
        }

        private void OnMemberFinished()
        {
            if (!IsCompleted && (!_needsAll || _instructions.All(static x => x.IsCompleted)))
            {
                Finish(_instructions.Any(static x => x.IsCanceled));
            }
        }

        private void Finish(bool isCanceled)
        {
            if (isCanceled)
            {
                Cancel();
            }
            else
            {
                Complete();
            }
        }
    }
}

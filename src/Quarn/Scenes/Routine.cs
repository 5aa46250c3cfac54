using System.Collections;

namespace Quarn;

/// <summary>
/// Work that goes on over frames. A step may yield null (go on in the next frame), another routine's steps or a task
/// (no frame lost when already done), a <see cref="Routine"/> or an <see cref="IWait"/>.
/// </summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator> _steps = new();
    private readonly EngineObject? _owner;
    private readonly CancellationToken _cancellation;
    private readonly EngineObject? _checkObject;
    private readonly Action<Routine>? _finished;
    private object? _waitsFor;
    private bool _isStepping;
    private bool _isStopped;

    internal Routine(
        IEnumerator steps,
        EngineObject? owner,
        Action<Routine>? finished,
        CancellationToken cancellation,
        EngineObject? checkObject)
    {
        _steps.Push(steps);
        _owner = owner;
        _finished = finished;
        _cancellation = cancellation;
        _checkObject = checkObject;
    }

    public bool IsFinished { get; private set; }

    public bool IsCanceled { get; private set; }

    /// <summary>What ended the routine early; for a yielded task, its aggregate exception.</summary>
    public Exception? Error { get; private set; }

    internal int LastFrame { get; private set; }

    private bool IsStopped => _isStopped || _owner is { IsDestroyed: true };

    private bool IsAbandoned =>
        IsStopped || _cancellation.IsCancellationRequested || _checkObject is { IsDestroyed: true };

    /// <summary>Abandons the routine; the clean-up of all its nested steps runs, innermost first.</summary>
    public void Stop()
    {
        if (IsFinished)
        {
            return;
        }

        _isStopped = true;
        if (!_isStepping)
        {
            Finish(null, true);
        }
    }

    internal void Step()
    {
        if (IsFinished || _isStepping)
        {
            return;
        }

        LastFrame = Time.FrameCount;
        _isStepping = true;
        try
        {
            while (!IsFinished && Advance())
            {
            }
        }
        finally
        {
            _isStepping = false;
        }
    }

    /// <summary>Makes one move; false when the rest has to wait for another frame.</summary>
    private bool Advance()
    {
        try
        {
            if (_waitsFor is not null && !TakeWaitResult())
            {
                return false;
            }
        }
        catch (Exception exception)
        {
            Finish(exception, false);
        }

        if (IsFinished)
        {
            return false;
        }

        if (IsAbandoned)
        {
            Finish(null, true);
            return false;
        }

        var current = _steps.Peek();
        try
        {
            if (!current.MoveNext())
            {
                _steps.Pop();
                (current as IDisposable)?.Dispose();
                if (_steps.Count == 0)
                {
                    Finish(null, IsAbandoned);
                }

                return true;
            }
        }
        catch (Exception exception)
        {
            Finish(exception, false);
            return false;
        }

        switch (current.Current)
        {
            case Task or Routine:
                _waitsFor = current.Current;
                return true;
            case IEnumerator nested:
                _steps.Push(nested);
                return true;
            case IWait wait:
                _waitsFor = wait;
                return false;
            case null:
                return false;
            default:
                Finish(new InvalidOperationException($"A routine can't wait for a {current.Current.GetType().Name}."), false);
                return false;
        }
    }

    /// <summary>Whether the wait is over; a failed or cancelled task ends the routine.</summary>
    private bool TakeWaitResult()
    {
        switch (_waitsFor)
        {
            case Task { IsCompleted: false } when !IsStopped:
            case Routine { IsFinished: false } when !IsStopped:
            case IWait { IsWaiting: true } when !IsAbandoned:
                return false;
            case Task { IsCanceled: true } or Task { Exception.InnerExceptions: [OperationCanceledException] }:
                Finish(null, true);
                break;
            case Task { IsFaulted: true } task:
                Finish(task.Exception, false);
                break;
        }

        _waitsFor = null;
        return true;
    }

    private void Finish(Exception? error, bool isCanceled)
    {
        IsFinished = true;
        Error = error;
        IsCanceled = isCanceled;
        _waitsFor = null;
        while (_steps.TryPop(out var steps))
        {
            try
            {
                (steps as IDisposable)?.Dispose();
            }
            catch (Exception exception)
            {
                Error ??= exception;
            }
        }

        if (_finished is not null)
        {
            _finished.Raise(this, this);
        }
        else if (Error is not (null or OperationCanceledException))
        {
            Guard.Report(Error, this, "A routine failed");
        }
    }
}

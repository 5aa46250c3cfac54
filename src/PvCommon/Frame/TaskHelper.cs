using System.Collections;
using System.Runtime.CompilerServices;
using Quarn;

namespace PvCommon;

/// <summary>
/// Waits for frames, time, conditions and routines on the main thread. Cancelling a wait for frames, a time span or a
/// condition ends it normally, so code after it must look at its token; everything else then ends cancelled.
/// </summary>
public static class TaskHelper
{
    private static TaskHelperBehaviour Driver
    {
        get
        {
            // The driver would never see what another thread hands it.
            World.Current.RequireMainThread();
            return TaskHelperBehaviour.Instance;
        }
    }

    /// <summary>Waits for the driver's pass after the given number of passes; a negative number waits for the token.</summary>
    public static Task DelayFrame(int frame, CancellationToken ct = default) => Driver.Run(new FrameCounter(frame), ct);

    /// <summary>Updates the item once per frame until it is disposed.</summary>
    public static Task Run(IUpdatable updatable) => Driver.Run(updatable);

    /// <summary>Waits until the condition holds for the state; it is asked once per frame.</summary>
    public static ValueTask WaitUntil(Predicate<object?> isActive, object? state, CancellationToken ct) =>
        Driver.WaitUntil(isActive, state, ct);

    public static Task Delay(TimeSpan delay, CancellationToken ct = default) => Driver.Delay(delay, ct);

    public static Task Delay(int delayMilliseconds, CancellationToken ct = default) =>
        Driver.Delay(TimeSpan.FromMilliseconds(delayMilliseconds), ct);

    /// <summary>
    /// Waits for game time; ends cancelled with the token or the component, and at once if its object is inactive now.
    /// </summary>
    public static async Task Delay(float second, QuarnBehaviour? behaviour, CancellationToken ct = default)
    {
        if (!behaviour.Exists())
        {
            throw new TaskCanceledException();
        }

        ct.ThrowIfCancellationRequested();
        if (second > 0 && behaviour.Object.ActiveInHierarchy)
        {
            await StartCoroutine(Wait(), ct, behaviour);
        }

        IEnumerator Wait()
        {
            yield return new WaitForSeconds(second);
        }
    }

    /// <summary>Ends with the sound.</summary>
    public static Task ToTask(this ISoundVoice? source) =>
        WaitUntil(static source => source is not ISoundVoice { IsPlaying: true }, source, CancellationToken.None).AsTask();

    public static TaskAwaiter GetAwaiter(this ISoundVoice? source) => source.ToTask().GetAwaiter();

    /// <summary>Ends, with the operation itself, once the operation no longer has to be waited for.</summary>
    public static async Task<T> ToTask<T>(this T op)
        where T : IWait
    {
        if (op.IsWaiting)
        {
            await StartCoroutine(Wait());
        }

        return op;

        IEnumerator Wait()
        {
            yield return op;
        }
    }

    public static TaskAwaiter<T> GetAwaiter<T>(this T op)
        where T : IWait => op.ToTask().GetAwaiter();

    public static async Task OnNextFrame(Action action)
    {
        await DelayFrame(1);
        action();
    }

    public static async Task OnNextFrame(Func<Task> action)
    {
        await DelayFrame(1);
        await action();
    }

    public static async Task<TResult> OnNextFrame<TResult>(Func<Task<TResult>> action)
    {
        await DelayFrame(1);
        return await action();
    }

    /// <summary>Runs the action on the main thread, with what else has been posted to it; callable from any thread.</summary>
    public static void Post(Action action) => TaskHelperBehaviour.Instance.Post(action);

    /// <summary>Disposes the object when the task ends, in whatever way.</summary>
    public static async Task DisposeOn(this IDisposable disposable, Task task)
    {
        using (disposable)
        {
            await task;
        }
    }

    /// <inheritdoc cref="DisposeOn(IDisposable, Task)"/>
    public static async Task<TResult> DisposeOn<TResult>(this IDisposable disposable, Task<TResult> task)
    {
        using (disposable)
        {
            return await task;
        }
    }

    /// <inheritdoc cref="StartCoroutine(IEnumerator, CancellationToken, EngineObject)"/>
    public static Task StartCoroutine(IEnumerator routine, EngineObject? checkObject = null) =>
        StartCoroutine(routine, CancellationToken.None, checkObject);

    /// <summary>
    /// Runs a routine's first step now and one more in each frame. The task ends cancelled when the token is cancelled or
    /// the check object is destroyed; a check object that is already gone guards nothing. Callable from any thread.
    /// </summary>
    public static async Task StartCoroutine(IEnumerator routine, CancellationToken ct, EngineObject? checkObject = null) =>
        await TaskHelperBehaviour.Instance.StartCoroutineAsTask(routine, Living(checkObject), ct);

    /// <inheritdoc cref="StartCoroutine{T}(Func{Action{T}, IEnumerator}, CancellationToken, EngineObject)"/>
    public static Task<T> StartCoroutine<T>(Func<Action<T>, IEnumerator> routine, EngineObject? checkObject = null) =>
        StartCoroutine(routine, CancellationToken.None, checkObject);

    /// <summary>
    /// Runs a routine that is handed a callback for its result. The first result completes the task at once, while the
    /// routine goes on to its own end.
    /// </summary>
    public static async Task<T> StartCoroutine<T>(
        Func<Action<T>, IEnumerator> routine, CancellationToken ct, EngineObject? checkObject = null) =>
        await TaskHelperBehaviour.Instance.StartCoroutineAsTask(routine, Living(checkObject), ct);

    /// <summary>Runs a routine that stops with an error, seen as a cancellation, once the component is destroyed.</summary>
    public static Task StartTask(this QuarnBehaviour obj, IEnumerator iterator) =>
        StartCoroutine(iterator.TakeUntilDestroyed(obj));

    private static EngineObject? Living(EngineObject? checkObject) => checkObject.Exists() ? checkObject : null;
}

/*
 * Ties follow-up work to the life of an engine object. The Then and ThenWithTask forms wrap the
 * continuation with IfExists and pass it to the form without a check object, so the object is
 * checked when the continuation runs, not when it is chained. The OnSuccess forms go through
 * ThenWithTask, which puts the same check before their handler. TakeUntilDestroyed does this for
 * routines, around each step. They share ThrowIfGone, whose TaskCanceledException is what makes
 * the result count as cancelled.
 */
using System.Collections;
using System.Runtime.CompilerServices;
using GeneratedCommon.Tasks;
using Quarn;

namespace PvCommon;

/// <summary>
/// Chains work after a task like the forms without a check object, but skips it and ends cancelled when that object no
/// longer exists by then.
/// </summary>
public static class TaskQuarnExtensions
{
    public static Task Then(this Task task, Action<Task> continuation, EngineObject? checkObject) =>
        task.Then(continuation.IfExists(checkObject));

    public static Task<U> Then<U>(this Task task, Func<Task, U> continuation, EngineObject? checkObject) =>
        task.Then(continuation.IfExists(checkObject));

    /// <summary>
    /// A Task&lt;T&gt; also fits the form for a plain Task. The priority makes the compiler prefer
    /// this one, so a lambda gets the typed task and can read its Result.
    /// </summary>
    [OverloadResolutionPriority(1)]
    public static Task Then<T>(this Task<T> task, Action<Task<T>> continuation, EngineObject? checkObject) =>
        task.Then(continuation.IfExists(checkObject));

    [OverloadResolutionPriority(1)]
    public static Task<U> Then<T, U>(this Task<T> task, Func<Task<T>, U> continuation, EngineObject? checkObject) =>
        task.Then(continuation.IfExists(checkObject));

    /// <summary>
    /// The continuation returns a task of its own, and the returned task stands for that inner work
    /// too.
    /// </summary>
    public static Task ThenWithTask(this Task task, Func<Task, Task> continuation, EngineObject? checkObject) =>
        task.ThenWithTask(continuation.IfExists(checkObject));

    public static Task<U> ThenWithTask<U>(this Task task, Func<Task, Task<U>> continuation, EngineObject? checkObject) =>
        task.ThenWithTask(continuation.IfExists(checkObject));

    [OverloadResolutionPriority(1)]
    public static Task ThenWithTask<T>(this Task<T> task, Func<Task<T>, Task> continuation, EngineObject? checkObject) =>
        task.ThenWithTask(continuation.IfExists(checkObject));

    [OverloadResolutionPriority(1)]
    public static Task<U> ThenWithTask<T, U>(
        this Task<T> task, Func<Task<T>, Task<U>> continuation, EngineObject? checkObject) =>
        task.ThenWithTask(continuation.IfExists(checkObject));

    /// <summary>
    /// The check comes before OnSuccess looks at how the task ended. If the object is gone, the
    /// result is a cancellation even when the task itself failed.
    /// </summary>
    public static Task OnSuccess(this Task task, Action succesHandler, EngineObject? checkObject) =>
        task.ThenWithTask(done => done.OnSuccess(succesHandler), checkObject);

    public static Task OnSuccess<T>(this Task<T> task, Action<T> succesHandler, EngineObject? checkObject) =>
        task.ThenWithTask(done => done.OnSuccess(succesHandler), checkObject);

    public static Task<T> OnSuccess<T>(this Task task, Func<T> succesHandler, EngineObject? checkObject) =>
        task.ThenWithTask(done => done.OnSuccess(succesHandler), checkObject);

    public static Task<U> OnSuccess<T, U>(this Task<T> task, Func<T, U> succesHandler, EngineObject? checkObject) =>
        task.ThenWithTask(done => done.OnSuccess(succesHandler), checkObject);

    public static Task OnSuccessWithTask(this Task task, Func<Task> succesHandler, EngineObject? checkObject) =>
        task.ThenWithTask(done => done.OnSuccessWithTask(succesHandler), checkObject);

    public static Task OnSuccessWithTask<T>(this Task<T> task, Func<T, Task> succesHandler, EngineObject? checkObject) =>
        task.ThenWithTask(done => done.OnSuccessWithTask(succesHandler), checkObject);

    public static Task<T> OnSuccessWithTask<T>(this Task task, Func<Task<T>> succesHandler, EngineObject? checkObject) =>
        task.ThenWithTask(done => done.OnSuccessWithTask(succesHandler), checkObject);

    public static Task<U> OnSuccessWithTask<T, U>(
        this Task<T> task, Func<T, Task<U>> succesHandler, EngineObject? checkObject) =>
        task.ThenWithTask(done => done.OnSuccessWithTask(succesHandler), checkObject);

    /// <summary>The same routine, but it stops with an error, seen as a cancellation, once the object is gone.</summary>
    public static IEnumerator TakeUntilDestroyed(this IEnumerator? routine, EngineObject? checkObject)
    {
        // A null routine becomes an empty one, so callers need no check of their own.
        if (routine is null)
        {
            yield break;
        }

        // As an iterator, this runs nothing until the first MoveNext. The finally block then
        // disposes the inner routine whether it ends, throws or is abandoned by disposing this
        // wrapper.
        try
        {
            while (true)
            {
                // Checked before the step, so that no code of the routine runs once the object is
                // gone.
                ThrowIfGone(checkObject);
                if (!routine.MoveNext())
                {
                    // There is no check after the last step: a routine that destroys the object as
                    // its final act still ends normally.
                    yield break;
                }

                // The step itself may have destroyed the object; its value is then not handed out
                // to be waited for.
                ThrowIfGone(checkObject);
                yield return routine.Current;
            }
        }
        finally
        {
            (routine as IDisposable)?.Dispose();
        }
    }

    /// <summary>
    /// The check sits inside the returned lambda, so it is made anew at each call.
    /// </summary>
    private static Action<T> IfExists<T>(this Action<T> continuation, EngineObject? checkObject) => task =>
    {
        ThrowIfGone(checkObject);
        continuation(task);
    };

    private static Func<T, U> IfExists<T, U>(this Func<T, U> continuation, EngineObject? checkObject) => task =>
    {
        ThrowIfGone(checkObject);
        return continuation(task);
    };

    private static void ThrowIfGone(EngineObject? checkObject)
    {
        // Throwing, rather than returning quietly, keeps later links of a chain from taking
        // skipped work for finished work.
        if (!checkObject.Exists())
        {
            throw new TaskCanceledException("quarn object not exist.");
        }
    }
}

using System.Diagnostics.CodeAnalysis;

namespace GeneratedCommon.Tasks;

/// <summary>Waits for the first argument that the predicate accepts, and gives what the selector makes of it.</summary>
public sealed class DelegateFirstToTaskObservable<TArg, TResult>(
    IObservable<TArg> observable,
    Func<TArg, bool> predicate,
    Func<TArg, TResult> selector,
    CancellationToken ct = default,
    bool throwOnCancel = false)
    : FirstToTaskObservable<TArg, TResult>(observable, ct, throwOnCancel)
{
    // Set before the base subscribes: a value may come at once.
    private readonly Func<TArg, bool> _predicate = predicate ?? throw new ArgumentNullException(nameof(predicate));
    private readonly Func<TArg, TResult> _selector = selector ?? throw new ArgumentNullException(nameof(selector));

    protected override bool TryGetResult(TArg arg, [MaybeNullWhen(false)] out TResult result)
    {
        var isAccepted = _predicate(arg);
        result = isAccepted ? _selector(arg) : default;
        return isAccepted;
    }
}

using GeneratedCommon.Tasks;

namespace TaskStateMachine;

/// <summary>What states need of cancellation, at hand wherever state machines are.</summary>
public static class Extensions
{
    /// <inheritdoc cref="CancellationExtensions.ToTask(CancellationToken)"/>
    public static Task ToTask(this CancellationToken ct) => CancellationExtensions.ToTask(ct);

    /// <inheritdoc cref="CancellationExtensions.ToCancellationTokenSourceOneWay(CancellationToken)"/>
    public static CancellationTokenSource ToCancellationTokenSourceOneWay(this CancellationToken ct) =>
        CancellationExtensions.ToCancellationTokenSourceOneWay(ct);

    /// <inheritdoc cref="CancellationExtensions.ToCancellationTokenSourceOneWay(IEnumerable{CancellationToken})"/>
    public static CancellationTokenSource ToCancellationTokenSourceOneWay(this IEnumerable<CancellationToken> ctList) =>
        CancellationExtensions.ToCancellationTokenSourceOneWay(ctList);
}

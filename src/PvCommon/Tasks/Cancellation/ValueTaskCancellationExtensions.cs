namespace GeneratedCommon.Tasks;

/// <summary>A token as a value task that completes successfully when the token is cancelled.</summary>
public static class ValueTaskCancellationExtensions
{
    public static ValueTask ToValueTask(this CancellationToken ct) =>
        new(new CancellationTokenValueTaskSource(ct), 0);

    public static ValueTask<T?> ToValueTask<T>(this CancellationToken ct) =>
        new(new CancellationTokenValueTaskSource<T>(ct), 0);
}

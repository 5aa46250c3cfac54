namespace GeneratedCommon.Api;

/// <summary>Tells a client which responses are errors, and whether to repeat a call that has failed.</summary>
public class ApplicationErrorHandler(
    Func<byte[], bool>? hasError, Func<byte[]?, Exception?>? toException, Func<ConfirmRetryArg, Task<bool>>? confirmRetryAsync)
{
    public virtual Exception? ToException(byte[]? error) => toException?.Invoke(error);

    public virtual bool HasError(byte[] response) => hasError?.Invoke(response) ?? false;

    public async Task<bool> ConfirmRetryAsync(ConfirmRetryArg arg) => confirmRetryAsync is not null && await confirmRetryAsync(arg);
}

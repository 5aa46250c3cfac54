namespace GeneratedCommon.Api;

/// <summary>A call that has failed and might be repeated.</summary>
/// <param name="Exception">Why the last attempt failed.</param>
/// <param name="Url">The relative path of the call.</param>
/// <param name="MethodName">Empty for a plain download.</param>
/// <param name="RetryCount">1 at the first failure.</param>
public sealed record ConfirmRetryArg(Exception Exception, string Url, string MethodName, int RetryCount);

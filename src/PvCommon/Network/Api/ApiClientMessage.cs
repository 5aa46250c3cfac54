namespace GeneratedCommon.Api;

/// <summary>Tells of one call.</summary>
/// <param name="MethodName">Empty for a GET.</param>
/// <param name="Url">The path below the server's address.</param>
/// <param name="RequestContent">The request's record.</param>
/// <param name="ResponseContent">The response's record, the failure, or nothing.</param>
public readonly record struct ApiClientMessage(string MethodName, string Url, object? RequestContent, object? ResponseContent);

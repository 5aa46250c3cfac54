namespace GeneratedCommon.Api;

/// <summary>Answers a request in the server's place.</summary>
public delegate Task<object?> DummyLogin(object? argument, Type argumentType, Type resultType);

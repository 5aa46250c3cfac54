namespace GeneratedCommon.Api;

/// <summary>Answers chosen methods by functions, and hands the others on.</summary>
public class DummyApiClient(ApiClientBase? inner = null) : RecursiveApiClient(inner)
{
    private readonly Dictionary<string, DummyLogin> _dummyLogic = [];

    /// <summary>Replaces what answered the method before.</summary>
    public void AddDummyLogic(string methodName, DummyLogin logic) => _dummyLogic[methodName] = logic;

    public bool HasDummyLogin(string methodName) => _dummyLogic.ContainsKey(methodName);

    protected override Task<object?> PostInternal(
        string methodName, string relativeUrl, object? request, Type requestType, Type responseType,
        bool isSecure, IReadOnlyDictionary<string, string>? headers, CancellationToken ct, IProgress<float>? progress) =>
        _dummyLogic.TryGetValue(methodName, out var logic)
            ? logic(request, requestType, responseType)
            : base.PostInternal(methodName, relativeUrl, request, requestType, responseType, isSecure, headers, ct, progress);
}

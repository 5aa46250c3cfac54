using System.Text;
using System.Text.Json;
using GeneratedCommon.Reflection;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Json;

namespace GeneratedCommon.Api;

/// <summary>Answers chosen methods from JSON texts, always with the same record, and hands the others on.</summary>
/// <param name="jsons">Each is a series of objects such as <c>{"key": "GetServerUrl", "value": {…}}</c>. The last answer to a method counts.</param>
/// <param name="inner">Gets the other calls.</param>
public class DummyJsonApiClient(IEnumerable<string> jsons, ApiClientBase? inner = null) : RecursiveApiClient(inner)
{
    private readonly string[] _dummySources = [.. jsons];
    private readonly Lock _lock = new();
    private Dictionary<string, DummyRecord>? _dummyData;

    public DummyJsonApiClient(string json, ApiClientBase? inner = null)
        : this([json], inner)
    {
    }

    /// <summary>The answer to a method, if there is one. It blocks, so it is for setting things up.</summary>
    public T? GetDummy<T>(string methodName) => GetDummyOrNull(methodName, typeof(T))?.GetAwaiter().GetResult() is { } answer ? (T)answer : default;

    protected override async Task<object?> PostInternal(
        string methodName, string relativeUrl, object? request, Type requestType, Type responseType,
        bool isSecure, IReadOnlyDictionary<string, string>? headers, CancellationToken ct, IProgress<float>? progress)
    {
        // The first call reads all sources, which is no work for the main thread.
        await Task.CompletedTask.ConfigureAwait(ConfigureAwaitOptions.ForceYielding);
        var answer = GetDummyOrNull(methodName, responseType)
            ?? base.PostInternal(methodName, relativeUrl, request, requestType, responseType, isSecure, headers, ct, progress);
        return await answer.ConfigureAwait(false);
    }

    /// <summary>The members of all outermost objects, whatever stands between these.</summary>
    private static IEnumerable<JsonProperty> ReadMembers(string json)
    {
        var bytes = Encoding.UTF8.GetBytes(json);
        for (var start = Array.IndexOf(bytes, (byte)'{'); start >= 0; start = Array.IndexOf(bytes, (byte)'{', start))
        {
            var reader = new Utf8JsonReader(bytes.AsSpan(start), new JsonReaderOptions { AllowTrailingCommas = true });
            var entry = JsonElement.ParseValue(ref reader);
            start += (int)reader.BytesConsumed;
            foreach (var member in entry.EnumerateObject())
            {
                yield return member;
            }
        }
    }

    private Task<object?>? GetDummyOrNull(string methodName, Type responseType)
    {
        lock (_lock)
        {
            if (_dummyData is null)
            {
                _dummyData = [];
                Array.ForEach(_dummySources, AddDummySource);
            }

            return _dummyData.GetValueOrDefault(methodName)?.GetObjectAsync(responseType);
        }
    }

    private void AddDummySource(string json)
    {
        string? methodName = null;
        foreach (var member in ReadMembers(json))
        {
            if (member.Name == "key")
            {
                methodName = member.Value.GetString();
            }
            else
            {
                _dummyData![methodName ?? throw new ArgumentException($"The answer \"{member.Name}\" stands before any \"key\".", nameof(json))] =
                    new DummyRecord(member.Value.GetRawText());
            }
        }
    }

    private sealed class DummyRecord(string text)
    {
        private Task<object?>? _decoded;

        public Task<object?> GetObjectAsync(Type type) => _decoded ?? (TypeRepository.TryGet(type, out _)
            ? _decoded = Task.Run(() => JsonSerializerFactory.Instance.DeserializeFromString(text, type))
            : FromException<object?>(new NotSupportedException($"{type} is no record, so it can't be read from a text.")));
    }
}

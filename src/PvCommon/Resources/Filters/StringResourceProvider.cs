using GeneratedCommon.Tasks;
using Quarn;

namespace PvCommon.Resource.Quarn;

/// <summary>Gives files that the engine doesn't interpret as texts, and everything else as it is.</summary>
public sealed class StringResourceProvider(IResourceProvider provider) : FilterResourceProvider(provider)
{
    public override Task<T>? LoadAsync<T>(string path) => typeof(T) == typeof(string)
        ? Inner.LoadAsync<TextAsset>(path)?.OnSuccess(ToText<T>)
        : base.LoadAsync<T>(path);

    public override Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => typeof(T) == typeof(string)
        ? Inner.LoadAllAsync<TextAsset>(path)?.OnSuccess(static assets => assets.Select(ToText<T>))
        : Inner.LoadAllAsync<T>(path);

    private static T ToText<T>(TextAsset? asset) => (T)(object?)asset?.Text!;
}

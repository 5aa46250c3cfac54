using Quarn;

namespace PvCommon.Resource.Quarn;

/// <summary>Logs the beginning of every load, and the end of those that succeed.</summary>
public sealed class DebugResourceProvider(IResourceProvider provider, string format = "{0}: Path={1}") : FilterResourceProvider(provider)
{
    /// <summary>Takes the step and the path.</summary>
    public string Format => format;

    protected override Task BeginLoad(string path)
    {
        Log.Info(string.Format(null, Format, nameof(BeginLoad), path));
        return base.BeginLoad(path);
    }

    protected override Task<T> EndLoad<T>(string path, T result)
    {
        Log.Info(string.Format(null, Format, nameof(EndLoad), path));
        return base.EndLoad(path, result);
    }
}

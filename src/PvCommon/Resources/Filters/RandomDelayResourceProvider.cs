namespace PvCommon.Resource;

/// <summary>Lets every load take at least a random time, so that loads end out of order.</summary>
public sealed class RandomDelayResourceProvider(IResourceProvider provider, int minDelay = 0, int maxDelay = 1) : FilterResourceProvider(provider)
{
    public int MinDelayMilliseconds { get; set; } = minDelay;

    /// <summary>The first delay that is never drawn.</summary>
    public int MaxDelayMilliseconds { get; set; } = maxDelay;

    protected override Task BeginLoad(string path) =>
        Random.Shared.Next(MinDelayMilliseconds, MaxDelayMilliseconds) is > 0 and var delay ? TaskHelper.Delay(delay) : Task.CompletedTask;
}

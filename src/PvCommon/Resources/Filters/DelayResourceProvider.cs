namespace PvCommon.Resource;

/// <summary>Lets every load take at least some time, as on a slow machine.</summary>
public sealed class DelayResourceProvider(IResourceProvider provider, int delay = 1) : FilterResourceProvider(provider)
{
    public int DelayMilliseconds { get; set; } = delay;

    protected override Task BeginLoad(string path) => DelayMilliseconds > 0 ? TaskHelper.Delay(DelayMilliseconds) : Task.CompletedTask;
}

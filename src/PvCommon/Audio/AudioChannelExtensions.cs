using PvCommon.Timeline;

namespace PvCommon.Audio;

public static class AudioChannelExtensions
{
    /// <summary>Moves the volume evenly, frame by frame. Cancelled, it leaves the volume where it is.</summary>
    public static async Task Fade(this AudioChannel channel, TimeSpan duration, float fromVolume, float toVolume, CancellationToken ct)
    {
        ct.ThrowIfCancellationRequested();
        channel.Volume = fromVolume;
        var animation = new FloatAnimation { From = fromVolume, To = toVolume, Duration = new Duration(duration) };
        await animation.StartAsync(() => channel.Volume = animation.Value, ct);
        ct.ThrowIfCancellationRequested();
    }
}

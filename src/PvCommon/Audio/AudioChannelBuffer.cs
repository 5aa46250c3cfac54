namespace PvCommon.Audio;

/// <summary>The channels of each category, made as they are needed.</summary>
public sealed class AudioChannelBuffer<T>(Func<AudioCategory, T> createChannel) : IDisposable
    where T : AudioChannel
{
    private readonly Dictionary<AudioCategory, List<T>> _channels = [];

    public Func<AudioCategory, T> CreateChannel => createChannel;

    /// <summary>A free channel; in a full category the first one gives up what it plays.</summary>
    public T GetBlankChannel(AudioCategory category)
    {
        var channels = GetChannels(category);
        if (channels.Find(static channel => !channel.IsUsing) is { } free)
        {
            return free;
        }

        if (channels.Count < category.Channels)
        {
            channels.Add(CreateChannel(category));
            return channels[^1];
        }

        var oldest = channels.FirstOrDefault() ?? throw new InvalidOperationException($"The category '{category.Name}' allows no channel.");
        oldest.Stop();
        return oldest;
    }

    /// <summary>The oldest first.</summary>
    public List<T> GetChannels(AudioCategory category)
    {
        if (!_channels.TryGetValue(category, out var channels))
        {
            _channels[category] = channels = [];
        }

        return channels;
    }

    /// <summary>Disposes of the channels of a category.</summary>
    public void Remove(AudioCategory category)
    {
        var channels = GetChannels(category);
        T[] removed = [.. channels];
        channels.Clear();
        Array.ForEach(removed, static channel => channel.Dispose());
    }

    /// <summary>Disposes of all channels.</summary>
    public void Clear()
    {
        Array.ForEach([.. _channels.Keys], Remove);
        _channels.Clear();
    }

    public void Dispose() => Clear();
}

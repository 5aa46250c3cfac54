using PvCommon;

namespace TaskLibrary.Channels;

/// <summary>For handlers that are given one message or several at once.</summary>
public static class HolderExtensions
{
    /// <summary>Skips the nulls of an array, but not a single null.</summary>
    public static void Apply<T>(this Holder<T> h, Action<T> action)
    {
        foreach (var message in h.Array?.Where(static x => x != null) ?? [h.Value!])
        {
            action(message);
        }
    }

    /// <summary>A single message is given whatever its address is.</summary>
    public static T? GetResponsiveMessage<T>(this Holder<T> h, int address) =>
        h.Array is { } messages ? Array.Find(messages, x => x is IDistributiveMessage message && message.Address == address) : h.Value;

    public static string? GetTypeName<T>(this Holder<T> h) =>
        (h.Array is [] ? h.Array.GetType().GetElementType() : h.FirstElement?.GetType())?.Name;
}

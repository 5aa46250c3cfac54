namespace GeneratedCommon.Serialization;

/// <summary>Keeps its own encoding; it must clear <see cref="IsCached"/> when it changes.</summary>
public interface ICachedSerializable
{
    byte[]? SerializedData { get; set; }

    bool IsCached { get; set; }
}

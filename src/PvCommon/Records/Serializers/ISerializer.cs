namespace GeneratedCommon.Serialization;

/// <summary>Writes values one after another into a buffer of its own.</summary>
public interface ISerializer : IDisposable
{
    /// <summary>The bytes written so far; valid until the next write or the disposal.</summary>
    ArraySegment<byte> Full { get; }

    void Serialize(object? value);
}

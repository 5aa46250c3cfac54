namespace PvCommon.Audio;

public enum StorageType
{
    /// <summary>Stays loaded: to decode an effect anew takes half a frame.</summary>
    InMemory = 0,

    /// <summary>Is loaded each time it plays.</summary>
    Streaming = 1,
}

namespace PvCommon.Audio;

public enum StorageType
{
    InMemory = 0,
    Streaming = 1,
}

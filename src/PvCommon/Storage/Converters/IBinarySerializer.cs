namespace PvCommon.Storage;

public interface IBinarySerializer<T> : ISerializer<T, byte[]>;

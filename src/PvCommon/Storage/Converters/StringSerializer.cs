namespace PvCommon.Storage;

public static class StringSerializer
{
    public static ISerializer<T, string> Create<T>(Func<T, string> serializer, Func<string, T> deserializer) =>
        new DelegateSerializer<T, string>(serializer, deserializer);
}

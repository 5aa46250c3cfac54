namespace PvCommon.Storage;

public sealed class DelegateSerializer<TSource, TDestination>(Func<TSource, TDestination> serializer, Func<TDestination, TSource> deserializer)
    : ISerializer<TSource, TDestination>
{
    public TDestination Serialize(TSource value) => serializer(value);

    public TSource Deserialize(TDestination value) => deserializer(value);
}

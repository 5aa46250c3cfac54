namespace PvCommon.Storage;

/// <summary>Turns a value into the form in which it is stored, and back.</summary>
public interface ISerializer<TSource, TDestination>
{
    TDestination Serialize(TSource value);

    TSource Deserialize(TDestination value);
}

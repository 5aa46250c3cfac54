namespace GeneratedCommon.Serialization;

/// <summary>Reads values one after another.</summary>
public interface IDeserializer : IDisposable
{
    object? Deserialize(Type type);
}

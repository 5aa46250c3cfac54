namespace GeneratedCommon.Serialization;

/// <summary>Reads values one after another.</summary>
public interface IDeserializer : IDisposable
{
    /// <summary>Whether all input has been read.</summary>
    bool IsAtEnd { get; }

    /// <summary>Reads one value; null at the end of the input.</summary>
    object? Deserialize(Type type);
}

namespace GeneratedCommon.Perf.Serialization;

/// <summary>Writes and reads its own fields in the fast format.</summary>
public interface ISerializable
{
    /// <summary>Its kind in its family, else 0. Whoever writes the value writes this first.</summary>
    int Discriminator { get; }

    void Serialize(ref Formatter f, Indexes i);

    void Deserialize(ref Parser p, Indexes i);
}

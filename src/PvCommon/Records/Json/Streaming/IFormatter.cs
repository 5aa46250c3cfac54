using GeneratedCommon.Text;

namespace GeneratedCommon.Serialization.Experimental;

/// <summary>Lets a record write itself member by member.</summary>
public interface IFormatter
{
    ArraySegment<byte> Result { get; }

    void BeginObject(int? discriminator = null, ulong? nullFlags = null);

    void EndObject();

    /// <summary>Comes before every member and element, also the first.</summary>
    void Separator();

    void Key(UnionString name);

    void Value(Number value);

    void Value(UnionString value);

    void BeginArray(int? length = null);

    void EndArray();
}

namespace GeneratedCommon.Serialization.Json;

[Flags]
public enum JsonSerializeSettings
{
    None = 0,

    /// <summary>A line for each member, indented.</summary>
    Indent = 1,

    /// <summary>Indented lines end in a lone line feed.</summary>
    Lf = 2,

    /// <summary>Leaves out empty arrays, and reads arrays into the collections that a record already holds.</summary>
    Observable = 4,
}

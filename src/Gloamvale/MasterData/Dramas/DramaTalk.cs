/*
 * Holds what is said in a DramaSection, after its actions; the speaker's name and position may
 * both be missing, but the messages may not.
 */
using GeneratedCommon;
using GeneratedCommon.Drama;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
public sealed partial class DramaTalk
{
    /// <summary>Where the speaker stands.</summary>
    [Field(0)] public PortraitAlignment? Alignment { get; set; }

    [Field(1)] public string? Name { get; set; }

    [Field(2, ArrayRequired = true)] public DramaMessage[] Messages { get; set; }
}

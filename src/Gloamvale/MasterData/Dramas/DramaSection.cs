using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A step of a scene: what happens on the stage, then what is said.</summary>
[Record(Dependent = true)]
public sealed partial class DramaSection
{
    /// <summary>The name to which actions can jump.</summary>
    [Field(0)] public string? Identifier { get; set; }

    [Field(1)] public string? Memo { get; set; }

    [Field(2)] public DramaAction[]? Actions { get; set; }

    [Field(3)] public DramaTalk? TalkActor { get; set; }
}

using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A text of the user interface.</summary>
[Record(Key = nameof(Key))]
public sealed partial class TermDefinitionMaster
{
    [Field(0)] public string Key { get; set; }

    /// <summary>May hold places for values, such as <c>{0}</c>.</summary>
    [Field(1)] public string DisplayTerm { get; set; }

    [Field(2)] public string? Memo { get; set; }
}

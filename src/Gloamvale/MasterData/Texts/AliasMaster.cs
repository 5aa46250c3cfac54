using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The words that name unidentified items. Only the first row is used.</summary>
[Record(Key = nameof(Id))]
public sealed partial class AliasMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public string[] Aliases { get; set; }

    [Field(2)] public string? Memo { get; set; }
}

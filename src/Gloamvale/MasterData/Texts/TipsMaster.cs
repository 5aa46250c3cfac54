using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Key = nameof(Id))]
public sealed partial class TipsMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public string Title { get; set; }

    [Field(2)] public string Description { get; set; }

    [Field(3)] public string? Memo { get; set; }
}

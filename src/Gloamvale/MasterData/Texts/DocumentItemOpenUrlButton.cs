using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DocumentItemType.OpenUrlButton)]
public sealed partial class DocumentItemOpenUrlButton : DocumentItem
{
    [Field(0)] public string Url { get; set; }

    [Field(1)] public string Label { get; set; }
}

using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DocumentItemType.Header)]
public sealed partial class DocumentItemHeader : DocumentItem
{
    [Field(0)] public string Text { get; set; }
}

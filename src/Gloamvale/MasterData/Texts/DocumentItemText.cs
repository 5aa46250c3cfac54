using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DocumentItemType.Text)]
public sealed partial class DocumentItemText : DocumentItem
{
    [Field(0)] public string Text { get; set; }
}

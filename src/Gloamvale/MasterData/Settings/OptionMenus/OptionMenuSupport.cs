/*
 * Is the support entry; its list of questions may be null.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.Support)]
public sealed partial class OptionMenuSupport : OptionMenu
{
    [Field(1)] public DocumentItem[]? FaqItems { get; set; }
}

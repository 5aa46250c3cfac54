/*
 * Is the option entry that carries a web address to open.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.OpenUrl)]
public sealed partial class OptionMenuOpenUrl : OptionMenu
{
    [Field(1)] public string Url { get; set; }
}

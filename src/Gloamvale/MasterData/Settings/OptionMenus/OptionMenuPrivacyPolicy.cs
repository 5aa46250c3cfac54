/*
 * Is the privacy policy entry, with the address of its text.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.PrivacyPolicy)]
public sealed partial class OptionMenuPrivacyPolicy : OptionMenu
{
    [Field(1)] public string Url { get; set; }
}

/*
 * Is the entry for playing instructions; its array of documents is required.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)OptionMenuType.HowToPlay)]
public sealed partial class OptionMenuHowToPlay : OptionMenu
{
    [Field(1, ArrayRequired = true)] public DocumentItem[] Items { get; set; }
}

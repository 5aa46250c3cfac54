/*
 * Controls the message window's visibility; null is distinct from both true and false.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.MessageWindow)]
public sealed partial class DramaActionMessageWindow : DramaAction
{
    [Field(1)] public bool? Visibility { get; set; }
}

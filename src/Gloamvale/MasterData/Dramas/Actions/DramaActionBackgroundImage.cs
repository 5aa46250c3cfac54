/*
 * Sets the background image by id; the id may be null.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.BackgroundImage)]
public sealed partial class DramaActionBackgroundImage : DramaAction
{
    [Field(1)] public int? ImageId { get; set; }
}

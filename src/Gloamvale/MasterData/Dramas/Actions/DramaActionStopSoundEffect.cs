/*
 * Stops one sound effect by name, whereas DramaActionStopAllSoundEffects takes no name.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.StopSoundEffect)]
public sealed partial class DramaActionStopSoundEffect : DramaAction
{
    [Field(1)] public string Name { get; set; }
}

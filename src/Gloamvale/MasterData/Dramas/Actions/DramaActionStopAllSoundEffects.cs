using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.StopAllSoundEffects)]
public sealed partial class DramaActionStopAllSoundEffects : DramaAction;

using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.StopMusic)]
public sealed partial class DramaActionStopMusic : DramaAction;

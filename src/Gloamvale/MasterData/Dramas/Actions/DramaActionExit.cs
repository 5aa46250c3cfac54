using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)DramaActionType.Exit)]
public sealed partial class DramaActionExit : DramaAction;

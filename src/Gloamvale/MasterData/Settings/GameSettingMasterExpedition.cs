/*
 * Makes up settings row 4: the expedition tickets on offer, with limits on buying them and on
 * completing expeditions instantly.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)GameSettingMasterType.Expedition)]
public sealed partial class GameSettingMasterExpedition : GameSettingMaster
{
    [Field(1)] public ExpeditionTicketMaster[]? ExpeditionTicketMasters { get; set; }

    [Field(2)] public int ExpeditionTicketPurchaseUpperLimit { get; set; }

    /// <summary>For each day.</summary>
    [Field(3)] public int CompleteInstantlyLimit { get; set; }
}

using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>How often the clock may fail to be confirmed by the network.</summary>
[Record, Kind((int)GameSettingMasterType.Cheat)]
public sealed partial class GameSettingMasterCheat : GameSettingMaster
{
    [Field(1)] public int? NetworkFailedCountLimit { get; set; }

    /// <summary>After more successes than this, failures are forgotten.</summary>
    [Field(2)] public int? RequiredSuccessiveSuccessCount { get; set; }
}

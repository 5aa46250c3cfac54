using GeneratedCommon;
using GeneratedCommon.Drama;

namespace Pelvane.Gloamvale;

/// <summary>What story scenes do unless they say otherwise, and who plays in them.</summary>
[Record, Kind((int)GameSettingMasterType.Drama)]
public sealed partial class GameSettingMasterDrama : GameSettingMaster
{
    /// <summary>In seconds.</summary>
    [Field(1)] public double DefaultActionDuration { get; set; }

    [Field(2)] public ActorAnimation DefaultAnimation { get; set; }

    /// <inheritdoc cref="DramaMessage.WaitDuration"/>
    [Field(3)] public double DefaultMessageWaitDuration { get; set; }

    [Field(4)] public FontSizeType DefaultFontSize { get; set; }

    [Field(5)] public FontSizeSetting FontSizeSetting { get; set; }

    [Field(6)] public DramaActor[]? Actors { get; set; }
}

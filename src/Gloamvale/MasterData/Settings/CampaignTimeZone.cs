using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A part of the day, in whole hours of universal time. It may run past midnight.</summary>
[Record]
public sealed partial class CampaignTimeZone
{
    [Field(0)] public int StartHour { get; set; }

    /// <summary>The first hour after it.</summary>
    [Field(1)] public int EndHour { get; set; }

    public bool WithinRange(int hour) => StartHour < EndHour
        ? StartHour <= hour && hour < EndHour
        : StartHour <= hour || hour < EndHour;
}

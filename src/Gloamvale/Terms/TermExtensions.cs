using System.Globalization;

namespace Pelvane.Gloamvale;

/// <summary>Writes times as the player's language does.</summary>
public static class TermExtensions
{
    /// <summary>As a clock shows it. Hours go on counting beyond a day.</summary>
    public static string FormatDigital(this TimeSpan timeSpan)
    {
        var hours = (int)timeSpan.TotalHours;
        return hours < 1
            ? string.Format(CultureInfo.InvariantCulture, TermDefinition.Common.MinutesTimeSpanFormat, timeSpan.Minutes, timeSpan.Seconds)
            : string.Format(CultureInfo.InvariantCulture, TermDefinition.Common.HoursTimeSpanFormat, hours, timeSpan.Minutes, timeSpan.Seconds);
    }
}

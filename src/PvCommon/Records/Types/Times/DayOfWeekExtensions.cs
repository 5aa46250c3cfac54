/*
 * Casts by number, as both enums count from Sunday as 0.
 */
namespace GeneratedCommon.CommonTypes;

public static class DayOfWeekExtensions
{
    public static DayOfWeek AsStandard(this DayOfWeekAlias day) => (DayOfWeek)day;
}

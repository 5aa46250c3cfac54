namespace GeneratedCommon.CommonTypes;

/// <summary>A weekday as a record stores it.</summary>
[Fast]
public enum DayOfWeekAlias
{
    Sunday,
    Monday,
    Tuesday,
    Wednesday,
    Thursday,
    Friday,
    Saturday,
}

/*
 * Stores year, month and day as plain numbers, which may form no real date. Comparison and hashing
 * use those numbers directly, whereas conversions and AddDays go through DateTime and need a valid
 * day.
 */
namespace GeneratedCommon.CommonTypes;

/// <summary>A day of the calendar, without a time or a zone. Nothing checks it unless asked.</summary>
[Record, Fast]
public partial record struct Date : IComparable, IComparable<Date>
{
    public const short ValidMinYear = 1;
    public const short ValidMaxYear = 9999;
    public const byte ValidMinMonth = 1;
    public const byte ValidMaxMonth = 12;
    public const byte ValidMinDay = 1;

    /// <summary>
    /// Drops the time of day and the kind.
    /// </summary>
    public Date(DateTime time)
        : this((short)time.Year, (byte)time.Month, (byte)time.Day)
    {
    }

    [Field(0)] public short Year { get; set; }

    [Field(1)] public byte Month { get; set; }

    [Field(2)] public byte Day { get; set; }

    public static bool operator <(Date x, Date y) => x.CompareTo(y) < 0;

    public static bool operator >(Date x, Date y) => x.CompareTo(y) > 0;

    public static bool operator <=(Date x, Date y) => x.CompareTo(y) <= 0;

    public static bool operator >=(Date x, Date y) => x.CompareTo(y) >= 0;

    /// <summary>How many days the month has; 30 for what is no month.</summary>
    public static int DayOfMonth(int year, int month) => month switch
    {
        1 or 3 or 5 or 7 or 8 or 10 or 12 => 31,
        2 => DateTime.IsLeapYear(year) ? 29 : 28,
        _ => 30,
    };

    /// <summary>
    /// The year is tested first because DateTime.IsLeapYear throws outside 1 to 9999. The month
    /// needs its own test since DayOfMonth answers 30 for month 13.
    /// </summary>
    public static bool IsValid(short year, byte month, byte day) =>
        year is >= ValidMinYear and <= ValidMaxYear && month is >= ValidMinMonth and <= ValidMaxMonth && day >= ValidMinDay && day <= DayOfMonth(year, month);

    public readonly bool IsValid() => IsValid(Year, Month, Day);

    /// <summary>
    /// Throws for an invalid day, such as the default 0/0/0. The kind is Unspecified, which lets
    /// ToDateTimeOffset attach an offset other than the local one.
    /// </summary>
    public readonly DateTime ToDateTime() => new(Year, Month, Day);

    /// <summary>Its midnight in a zone.</summary>
    public readonly DateTimeOffset ToDateTimeOffset(TimeSpan offset) => new(ToDateTime(), offset);

    /// <summary>
    /// DateTime carries over month ends: 2024-02-28 plus 2 days is 2024-03-01.
    /// </summary>
    public readonly Date AddDays(int days) => new(ToDateTime().AddDays(days));

    /// <summary>
    /// The first part that differs decides. The differences are ints, so they can't overflow.
    /// </summary>
    public readonly int CompareTo(Date other) => Year != other.Year ? Year - other.Year : Month != other.Month ? Month - other.Month : Day - other.Day;

    /// <summary>
    /// Any date sorts after null.
    /// </summary>
    public readonly int CompareTo(object? obj) => obj switch
    {
        null => 1,
        Date other => CompareTo(other),
        _ => throw new ArgumentException("A date compares only with another.", nameof(obj)),
    };

    public override readonly int GetHashCode() => (Year * 397 ^ Month) * 397 ^ Day;
}

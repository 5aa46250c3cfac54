using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using GeneratedCommon.Serialization;
using GeneratedCommon.Text;

namespace GeneratedCommon;

/// <summary>Dates as texts like 2024/01/05 09:03:07, on the clock of UTC+9 unless an offset follows.</summary>
public static class DateTimeExtensions
{
    private static readonly TimeSpan JstOffset = TimeSpan.FromHours(9);

    /// <summary>Reads a date text as a time of this device. A year before the calendar's first gives its first moment.</summary>
    public static DateTimeOffset? DateTimeParse(string? text) => text is null ? null : Parse<char>(text, isEscaped: false);

    /// <summary>Reads a date out of a JSON text, where a backslash may stand before each slash.</summary>
    /// <inheritdoc cref="DateTimeParse(string)"/>
    public static DateTimeOffset? DateTimeParse(Utf8String text) =>
        text.Buffer.Array is null ? null : Parse<byte>(text.Buffer, isEscaped: true);

    public static string DateTimeToString(this DateTime d) =>
        $"{d.Year}/{d.Month:00}/{d.Day:00} {d.Hour:00}:{d.Minute:00}:{d.Second:00}";

    [return: NotNullIfNotNull(nameof(d))]
    public static string? DateTimeToString(this DateTime? d) => d?.DateTimeToString();

    public static string DateTimeToString(this DateTimeOffset d) => d.ToJSTDateTime().DateTimeToString();

    [return: NotNullIfNotNull(nameof(d))]
    public static string? DateTimeToString(this DateTimeOffset? d) => d?.DateTimeToString();

    /// <summary>The clock time at UTC+9.</summary>
    public static DateTime ToJSTDateTime(this DateTimeOffset d) => d.ToOffset(JstOffset).DateTime;

    private static DateTimeOffset Parse<TUnit>(ReadOnlySpan<TUnit> text, bool isEscaped)
        where TUnit : unmanaged, IBinaryInteger<TUnit>
    {
        var first = SerializerTime.Base.ToLocalTime();
        var position = 0;
        var year = ReadNumber(text, ref position, '/', isEscaped);
        if (year < first.Year)
        {
            return first;
        }

        var month = ReadNumber(text, ref position, '/', isEscaped);
        var day = ReadNumber(text, ref position, ' ');
        var hour = ReadNumber(text, ref position, ':');
        var minute = ReadNumber(text, ref position, ':');
        var second = ReadNumber(text, ref position, ' ');
        var offset = ReadOffset(text, position) ?? JstOffset;
        return new DateTimeOffset(year, month, day, hour, minute, second, offset).ToLocalTime();
    }

    private static TimeSpan? ReadOffset<TUnit>(ReadOnlySpan<TUnit> text, int position)
        where TUnit : unmanaged, IBinaryInteger<TUnit>
    {
        if (position + 1 >= text.Length)
        {
            return null;
        }

        var sign = int.CreateTruncating(text[position++]);
        if (sign is not ('+' or '-'))
        {
            return null;
        }

        var offset = new TimeSpan(ReadNumber(text, ref position, ':'), ReadNumber(text, ref position, '\0'), 0);
        return sign == '-' ? -offset : offset;
    }

    /// <summary>Reads up to the given end, which is skipped, or to the end of the text.</summary>
    private static int ReadNumber<TUnit>(ReadOnlySpan<TUnit> text, ref int position, char end, bool isEscaped = false)
        where TUnit : unmanaged, IBinaryInteger<TUnit>
    {
        var number = 0;
        while (position < text.Length && int.CreateTruncating(text[position++]) is var unit && unit != end)
        {
            if (unit != '\\' || !isEscaped)
            {
                number = number * 10 + unit - '0';
            }
        }

        return number;
    }
}

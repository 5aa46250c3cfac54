/*
 * Turns a range into a fraction, passing Min first and Max second.
 */
using PvCommon.Common;

namespace PvCommon;

public static class ValueRangeExtensions
{
    public static Fraction<T> ToFraction<T>(this ValueRange<T> value)
        where T : struct => new(value.Min, value.Max);
}

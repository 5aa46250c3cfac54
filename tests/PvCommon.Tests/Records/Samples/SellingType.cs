/*
 * Starts at zero, so an unset field means Anytime.
 */
namespace PvCommon.Tests.Records;

public enum SellingType
{
    Anytime,
    JustOnce,
}

/*
 * Supplies the stored discriminators, so its values must not shift.
 */
namespace PvCommon.Tests.Records;

public enum ShopMasterType
{
    Gold,
    Medal,
}

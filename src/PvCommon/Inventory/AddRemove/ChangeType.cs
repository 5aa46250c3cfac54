/*
 * Separates single additions and removals from the two marks that bracket a bulk update.
 */
namespace GeneratedCommon.Data;

public enum ChangeType
{
    Add = 0,
    Remove = 1,
    StartBulkUpdate = 2,
    EndBulkUpdate = 3,
}

/*
 * Serves as a derived repository where a Warehouse is expected.
 */
namespace PvCommon.Tests.Records;

public sealed class CachedWarehouse : Warehouse;

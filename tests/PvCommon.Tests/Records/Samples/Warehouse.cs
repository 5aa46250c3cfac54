/*
 * Names Warehouse as the repository type for this assembly's records.
 */
using GeneratedCommon;
using PvCommon.Tests.Records;

[assembly: RecordRepository(typeof(Warehouse))]

namespace PvCommon.Tests.Records;

public class Warehouse;

using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Alias<int>(Key = true)]
public readonly partial struct ItemId;

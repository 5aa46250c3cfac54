using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Alias<string>]
public readonly partial struct ItemName;

/*
 * Nests through an array of itself that may hold nulls.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record]
public sealed partial class Crate
{
    [Field(0)] public Crate?[]? Crates { get; set; }
}

/*
 * Links to another Ability through Next, so chains can nest deeply.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record]
public sealed partial class Ability
{
    [Field(0)] public string? Name { get; set; }

    [Field(1)] public Ability? Next { get; set; }
}

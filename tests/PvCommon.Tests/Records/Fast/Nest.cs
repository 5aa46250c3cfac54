/*
 * Offers one property for each form of field, with nullable elements inside nullable arrays, so a
 * missing array, an empty one and a missing element can all be set up. Inner lets it nest to any
 * depth.
 */
using GeneratedCommon;
using GeneratedCommon.CommonTypes;
using GeneratedCommon.CommonTypes.Resources;
using GeneratedCommon.CommonTypes.Shapes;
using PvCommon.Timeline;

namespace PvCommon.Tests.Records.Fast;

/// <summary>Every form of field, and itself.</summary>
[Record, Fast]
public sealed partial class Nest
{
    [Field(0)] public Nest?[]? Inner { get; set; }

    [Field(1)] public int?[]? Numbers { get; set; }

    [Field(2)] public Circle?[]? Circles { get; set; }

    [Field(3)] public EasingFunction? Curve { get; set; }

    [Field(4)] public Comparison? Comparison { get; set; }

    [Field(5)] public Array<string> Names { get; set; }

    [Field(6)] public ResourceContainer? Resources { get; set; }
}

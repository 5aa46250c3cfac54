/*
 * Bounds a draw of ten-thousandths; RandomnessExtensions draws between the raw values.
 */
namespace GeneratedCommon.CommonTypes;

/// <inheritdoc cref="IntClosedRandomness"/>
[Record, Fast]
public partial struct PermyriadClosedRandomness
{
    [Field(0)] public Permyriad Min { get; set; }

    [Field(1)] public Permyriad Max { get; set; }
}

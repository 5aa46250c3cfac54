/*
 * Maps each FontSizeType to a configured size.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class FontSizeSetting
{
    [Field(0)] public int SmallSize { get; set; }

    [Field(1)] public int NormalSize { get; set; }

    [Field(2)] public int LargeSize { get; set; }

    [Field(3)] public int ExtraLargeSize { get; set; }

    /// <summary>
    /// Normal has no arm of its own: it falls to the last one with any undefined value, so a new
    /// FontSizeType member gets NormalSize until it has an arm here.
    /// </summary>
    public int GetFontSize(FontSizeType type) => type switch
    {
        FontSizeType.Small => SmallSize,
        FontSizeType.Large => LargeSize,
        FontSizeType.ExtraLarge => ExtraLargeSize,
        _ => NormalSize,
    };
}

/*
 * Holds one piece of text for a talk or a narration; only Message is required, and voice, size,
 * letter delay and anchor may be null.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class DramaMessage
{
    [Field(0)] public string? VoiceName { get; set; }

    [Field(1)] public FontSizeType? FontSize { get; set; }

    /// <summary>Between two letters, in seconds.</summary>
    [Field(2)] public double? WaitDuration { get; set; }

    [Field(3)] public DramaMessageAnchor? DramaMessageAnchor { get; set; }

    [Field(4)] public string Message { get; set; }
}

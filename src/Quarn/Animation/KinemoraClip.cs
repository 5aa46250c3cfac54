namespace Quarn;

/// <summary>One movement of a sprite.</summary>
/// <param name="Name">Its name within the sprite.</param>
/// <param name="Length">Number of frames.</param>
/// <param name="FramesPerSecond">Its speed at rate 1.</param>
/// <param name="Tracks">What moves.</param>
/// <param name="Labels">Named frames.</param>
public sealed record KinemoraClip(
    string Name,
    int Length,
    float FramesPerSecond,
    KinemoraTrack[] Tracks,
    Dictionary<string, int>? Labels = null)
{
    /// <summary>The first and last frame of a range; a label the clip doesn't have means its first or last frame.</summary>
    internal (int First, int Last) Resolve(KinemoraRange range)
    {
        var first = Find(range.StartLabel, 0) + range.StartOffset;
        var last = Find(range.EndLabel, Length - 1) + range.EndOffset;
        first = Math.Clamp(first, 0, Length - 1);
        return (first, Math.Clamp(last, first, Length - 1));
    }

    private int Find(string? label, int otherwise) => label is not null && Labels is not null && Labels.TryGetValue(label, out var frame) ? frame : otherwise;
}

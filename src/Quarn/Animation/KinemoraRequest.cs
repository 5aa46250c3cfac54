namespace Quarn;

/// <summary>What to play, and how.</summary>
/// <param name="Clip">The clip's number, or -1 for the selected one.</param>
/// <param name="Count">How often: 0 is endless, below 0 as before.</param>
/// <param name="StartFrame">The first frame shown, or -1 for the sprite's initial frame.</param>
/// <param name="Rate">Times the clip's own speed: 0 is as before, below 0 runs backwards.</param>
/// <param name="Range">The part of the clip to play; as before if not given.</param>
public readonly record struct KinemoraRequest(
    int Clip = -1,
    int Count = 0,
    int StartFrame = -1,
    float Rate = 0,
    KinemoraRange? Range = null);

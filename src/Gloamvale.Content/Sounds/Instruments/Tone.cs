namespace Gloamvale.Content.Sounds.Instruments;

/// <summary>One note as an instrument plays it. Different takes of the same note differ as a player's would.</summary>
/// <param name="Frequency">In hertz.</param>
/// <param name="Seconds">Until the player lets go.</param>
/// <param name="Force">From 0 to 1: also makes the tone brighter.</param>
/// <param name="Take">Any number.</param>
internal readonly record struct Tone(float Frequency, float Seconds, float Force, int Take);

namespace Gloamvale.Content.Sounds.Instruments;

/// <summary>One of the tones that a struck body rings with.</summary>
/// <param name="Ratio">Its frequency, as a multiple of the note's.</param>
/// <param name="Level">Its strength.</param>
/// <param name="Seconds">Until it is silent, for the A above middle C; lower notes ring longer.</param>
internal readonly record struct Partial(float Ratio, float Level, float Seconds);

/*
 * Renders the effect once, when it is first played, and averages left and right into one channel.
 */
using Gloamvale.Content.Sounds.Instruments;

namespace Gloamvale.Content.Sounds.Effects;

/// <summary>An instrument without pitch, written down like a sound effect.</summary>
internal sealed class Drum(Effect effect) : IInstrument
{
    private readonly Lazy<float[]> _sound = new(() => Render(effect));

    /// <summary>
    /// The tone makes no difference, and each call returns the same array, so a write into it would
    /// be heard in later plays.
    /// </summary>
    public float[] Play(Tone tone) => _sound.Value;

    private static float[] Render(Effect effect)
    {
        var sound = EffectRenderer.Render(effect);
        return [.. sound.Left.Zip(sound.Right, (left, right) => (left + right) / 2)];
    }
}

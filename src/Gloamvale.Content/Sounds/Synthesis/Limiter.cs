namespace Gloamvale.Content.Sounds.Synthesis;

/// <summary>Rounds off the few peaks that stand out, sample by sample, so that a loop still closes.</summary>
internal static class Limiter
{
    public const float Ceiling = 0.97f;
    private const float Knee = 0.7f;

    public static void Apply(Stereo sound)
    {
        Apply(sound.Left);
        Apply(sound.Right);
    }

    private static void Apply(Span<float> channel)
    {
        const float room = Ceiling - Knee;
        foreach (ref var sample in channel)
        {
            if (Math.Abs(sample) > Knee)
            {
                sample = MathF.CopySign(Knee + room * MathF.Tanh((Math.Abs(sample) - Knee) / room), sample);
            }
        }
    }
}

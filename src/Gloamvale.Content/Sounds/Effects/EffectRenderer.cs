using Gloamvale.Content.Sounds.Synthesis;

namespace Gloamvale.Content.Sounds.Effects;

internal static class EffectRenderer
{
    private const float RoomSeconds = 1.1f;

    /// <summary>The effect as it is heard, before its loudness is set.</summary>
    public static Stereo Render(Effect effect)
    {
        var voices = effect.Layers.SelectMany(Voices).ToList();
        var end = voices.Max(voice => voice.Start + voice.Sound.Length);
        var tail = effect.Room > 0 ? Stereo.Samples(RoomSeconds) : 0;
        var result = new Stereo(effect.Loop is { } loop ? Stereo.Samples(loop) : end + tail);
        foreach (var (start, sound, pan) in voices)
            result.Add(sound, start, 1, pan);
        if (effect.Room > 0)
        {
            var input = new Stereo(result.Length);
            input.Add(result, effect.Room);
            new Reverb(RoomSeconds).Apply(input, result, effect.Loop != null);
        }
        return effect.Loop != null ? result : WithoutSilence(result);
    }

    private static IEnumerable<(int Start, float[] Sound, float Pan)> Voices(Layer layer)
    {
        var count = layer.Times * layer.Pitches.Count;
        for (var i = 0; i < count; i++)
        {
            var time = i / layer.Pitches.Count;
            var raised = MathF.Pow(2, layer.Step * time / 12);
            var sound = LayerVoice.Play(layer, layer.Pitches[i % layer.Pitches.Count], raised, i);
            var gain = MathF.Pow(10, (layer.Level - layer.Fade * time) / 20) / Math.Max(Stereo.Peak(sound), 1e-6f);
            foreach (ref var sample in sound.AsSpan())
                sample *= gain;
            yield return (Stereo.Samples(layer.At + i * layer.Every), sound, layer.Pan.At(count == 1 ? 0 : (float)i / (count - 1)));
        }
    }

    /// <summary>Ends the file where nothing is heard any more, with a short fade.</summary>
    private static Stereo WithoutSilence(Stereo sound)
    {
        var heard = sound.Peak() * 0.002f;
        var end = sound.Length;
        while (end > 1 && Math.Abs(sound.Left[end - 1]) < heard && Math.Abs(sound.Right[end - 1]) < heard)
            end--;
        var result = new Stereo(end);
        var fade = Math.Min(end, Stereo.Samples(0.01));
        for (var i = 0; i < end; i++)
        {
            var gain = Math.Min(1, (float)(end - 1 - i) / fade);
            result.Left[i] = sound.Left[i] * gain;
            result.Right[i] = sound.Right[i] * gain;
        }
        return result;
    }
}

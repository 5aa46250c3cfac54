/*
 * Renders each note of each layer on its own, lays them all into one stereo sound, and adds the
 * room. Voices makes the notes through LayerVoice and sets their loudness, start and place between
 * the ears; Place then mixes them in. A loop keeps exactly its written length, because trimming or
 * fading it would break the seam, while any other effect ends with WithoutSilence.
 */
using Gloamvale.Content.Sounds.Synthesis;

namespace Gloamvale.Content.Sounds.Effects;

internal static class EffectRenderer
{
    private const float RoomSeconds = 1.1f;

    /// <summary>The effect as it is heard, before its loudness is set.</summary>
    public static Stereo Render(Effect effect)
    {
        // The list is gone through twice, and without ToList each note would be rendered twice.
        // Max throws if there is no voice at all.
        var voices = effect.Layers.SelectMany(Voices).ToList();
        var end = voices.Max(voice => voice.Start + voice.Sound.Length);
        var tail = effect.Room > 0 ? Stereo.Samples(RoomSeconds) : 0;
        var result = new Stereo(effect.Loop is { } loop ? Stereo.Samples(loop) : end + tail);
        foreach (var voice in voices)
        {
            Place(voice, result);
        }

        if (effect.Room > 0)
        {
            // The reverb is fed a scaled copy, which keeps its input apart from the sound it
            // writes to.
            var input = new Stereo(result.Length);
            input.Add(result, effect.Room);
            new Reverb(RoomSeconds).Apply(input, result, effect.Loop != null);
        }
        return effect.Loop != null ? result : WithoutSilence(result);
    }

    private static IEnumerable<Voice> Voices(Layer layer)
    {
        var count = layer.Times * layer.Pitches.Count;
        for (var i = 0; i < count; i++)
        {
            // Counts whole rounds of the pitches. With three pitches, note 4 is the second pitch
            // in round 1, and a step of 12 doubles its frequency.
            var time = i / layer.Pitches.Count;
            var raised = MathF.Pow(2, layer.Step * time / 12);
            var sound = LayerVoice.Play(layer, layer.Pitches[i % layer.Pitches.Count], raised, i);
            // Brings the peak to the wanted level, whatever the wave, filter or drive made of it:
            // level -6 and fade 3 give 10^(-9/20), about 0.35, in round 1. The lower limit avoids
            // a division by zero when the note is silent.
            var gain = MathF.Pow(10, (layer.Level - layer.Fade * time) / 20) / Math.Max(Stereo.Peak(sound), 1e-6f);
            foreach (ref var sample in sound.AsSpan())
            {
                sample *= gain;
            }

            // Pan is called after the loop has moved on, so it needs a copy of i. The sweep spans
            // all notes: halfway through note 4 of 6 it stands at 4.5 / 6 = 0.75.
            var number = i;
            yield return new Voice(sound, Stereo.Samples(layer.At + i * layer.Every), part => layer.Pan.At((number + part) / count));
        }
    }

    private static void Place(Voice voice, Stereo target)
    {
        // Pan is looked up once for each piece, which is short enough to follow a moving sound.
        const int stretch = 128;
        for (var start = 0; start < voice.Sound.Length; start += stretch)
        {
            var length = Math.Min(stretch, voice.Sound.Length - start);
            target.Add(voice.Sound.AsSpan(start, length), voice.Start + start, 1, voice.Pan((float)start / voice.Sound.Length));
        }
    }

    /// <summary>Ends the sound where nothing is heard any more, and fades both ends so that they do not click.</summary>
    private static Stereo WithoutSilence(Stereo sound)
    {
        // About 54 decibels below the peak. In a silent sound this is 0, nothing lies below it,
        // and the length stays.
        var heard = sound.Peak() * 0.002f;
        var end = sound.Length;
        while (end > 1 && Math.Abs(sound.Left[end - 1]) < heard && Math.Abs(sound.Right[end - 1]) < heard)
        {
            end--;
        }

        var result = new Stereo(end);
        var (rise, fade) = (Stereo.Samples(0.0007), Stereo.Samples(0.01));
        for (var i = 0; i < end; i++)
        {
            // The first and last samples become 0; between them the sound rises in 0.7
            // milliseconds and fades in 10.
            var gain = Math.Min(1, Math.Min((float)i / rise, (float)(end - 1 - i) / fade));
            result.Left[i] = sound.Left[i] * gain;
            result.Right[i] = sound.Right[i] * gain;
        }
        return result;
    }

    private sealed record Voice(float[] Sound, int Start, Func<float, float> Pan);
}

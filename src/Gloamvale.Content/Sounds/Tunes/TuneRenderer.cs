using Gloamvale.Content.Sounds.Instruments;
using Gloamvale.Content.Sounds.Notation;
using Gloamvale.Content.Sounds.Synthesis;

namespace Gloamvale.Content.Sounds.Tunes;

/// <summary>Lets the instruments play a tune and mixes them into one loop.</summary>
internal sealed class TuneRenderer(Tune tune, Func<string, IInstrument> instruments)
{
    /// <summary>How loud each part is by itself at level 0.</summary>
    private const double PartLoudness = -24;

    /// <summary>Takes of one note: a player never strikes a string twice the same way.</summary>
    private const int Takes = 3;

    /// <summary>How far the halves of a group sit from its middle.</summary>
    private const float Width = 0.45f;

    private const float Air = 1.2f;

    private readonly int _length = Stereo.Samples(tune.SecondsAt(tune.Length));

    /// <summary>The loop, before its loudness is set.</summary>
    public Stereo Render()
    {
        var (mix, room) = (new Stereo(_length), new Stereo(_length));
        foreach (var part in tune.Parts.Where(part => part.Notes.Count > 0))
        {
            var sound = Play(part);
            if (part.Chorus)
            {
                Chorus.Apply(sound);
            }

            sound.Scale((float)Math.Pow(10, (PartLoudness + part.Level - Loudness.OfMusic(sound)) / 20));
            if (part.Echo > 0)
            {
                AddEcho(sound, part.Echo);
            }

            mix.Add(sound, 1);
            room.Add(sound, part.Room);
        }
        new Reverb(tune.Room).Apply(room, mix, loops: true);
        Brighten(mix.Left);
        Brighten(mix.Right);
        return mix;
    }

    private Stereo Play(Part part)
    {
        var instrument = instruments(part.Instrument);
        var sound = new Stereo(_length);
        var played = new Dictionary<Tone, float[]>();
        var hand = new Noise((uint)part.Name.Length + 1);
        for (var i = 0; i < part.Notes.Count; i++)
        {
            var note = part.Notes[i];
            var start = tune.SecondsAt(note.Start);
            var seconds = (float)Math.Round(tune.SecondsAt(note.End) - start, 3);
            var tone = new Tone(Pitch.Frequency(note.Pitch), seconds, note.Force, i % Takes);
            // Nobody is exactly on time, but nothing starts before the loop does.
            var place = Stereo.Samples(start + 0.007 * hand.NextPart());
            if (instrument.IsWide)
            {
                sound.Add(Take(tone), place, note.Force, part.Pan - Width);
                sound.Add(Take(tone with { Take = tone.Take + Takes }), place, note.Force, part.Pan + Width);
            }
            else
            {
                sound.Add(Take(tone), place, note.Force, part.Pan);
            }
        }
        return sound;

        float[] Take(Tone tone)
        {
            if (!played.TryGetValue(tone, out var take))
            {
                played[tone] = take = instrument.Play(tone);
            }

            return take;
        }
    }

    /// <summary>Lifts the heights a little: many soft instruments together sound duller than each alone.</summary>
    private static void Brighten(float[] channel)
    {
        var filter = new Filter(2600, 0.5f);
        foreach (var sample in channel.AsSpan(channel.Length - Stereo.Rate / 10))
        {
            filter.High(sample);
        }

        foreach (ref var sample in channel.AsSpan())
        {
            sample += Air * filter.High(sample);
        }
    }

    /// <summary>Repeats the part more and more softly, from side to side.</summary>
    private void AddEcho(Stereo sound, float strength)
    {
        var (left, right) = (sound.Left.ToArray(), sound.Right.ToArray());
        var delay = Stereo.Samples(0.75 * 60 / tune.Tempo);
        for (var (i, gain) = (1, strength); gain > 0.02f; i++, gain *= strength)
        {
            Stereo.AddTo(sound.Left, i % 2 == 0 ? left : right, i * delay, gain * (i % 2 == 0 ? 1 : 0.5f));
            Stereo.AddTo(sound.Right, i % 2 == 0 ? right : left, i * delay, gain * (i % 2 == 0 ? 0.5f : 1));
        }
    }
}

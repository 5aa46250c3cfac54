/*
 * Turns the authors' tunes and effect texts into products, each with an output path, a fingerprint
 * of what it depends on and a function that renders it. Run collects them all, so the texts are
 * read and parsed before ProductBuild gets the list, while rendering waits inside the functions.
 * Both kinds of sound end in Finish, which sets the loudness, limits the peaks and encodes.
 */
using Gloamvale.Content.Building;
using Gloamvale.Content.Sounds.Effects;
using Gloamvale.Content.Sounds.Files;
using Gloamvale.Content.Sounds.Instruments;
using Gloamvale.Content.Sounds.Synthesis;
using Gloamvale.Content.Sounds.Tunes;

namespace Gloamvale.Content.Sounds;

/// <summary>Renders all music and sound effects.</summary>
internal static class SoundBuild
{
    private const double MusicLoudness = -17;
    private const double EffectLoudness = -15;

    private static readonly string Code = Fingerprint.OfCode(Folders.Code("Sounds"));
    /// <summary>
    /// Exactly one file must match, or Single throws while the class is being initialised.
    /// </summary>
    private static readonly Source DrumSource = Read("tunes", "drums.sounds").Single();
    private static readonly Lazy<Dictionary<string, Drum>> Drums =
        new(() => EffectReader.Read(DrumSource.File, DrumSource.Text).ToDictionary(effect => effect.Name, effect => new Drum(effect)));

    public static int Run()
    {
        ProductBuild.Run("sounds", [.. Musics(), .. SoundEffects()]);
        return 0;
    }

    public static IEnumerable<(string Name, string Text, Tune Tune)> Tunes()
    {
        // Drums count as instruments, so TuneReader gets their names together with the
        // orchestra's.
        var instruments = Orchestra.Instruments.Keys.Concat(Drums.Value.Keys).ToHashSet();
        return Read("tunes", "*.tune").Select(source => (source.Name, source.Text, TuneReader.Read(source.File, source.Text, instruments)));
    }

    public static IEnumerable<Product> Musics() =>
        from music in Tunes()
        select new Product($"sounds/musics/{music.Name}.ogg", Fingerprint.Of(Code, DrumSource.Text, music.Text), () =>
        {
            var loop = new TuneRenderer(music.Tune, FindInstrument).Render();
            return Finish(loop, Loudness.OfMusic(loop), MusicLoudness);
        });

    public static IEnumerable<Product> SoundEffects() =>
        from source in Read("sounds", "*.sounds")
        from effect in EffectReader.Read(source.File, source.Text)
        select new Product($"sounds/soundeffects/{effect.Name}.ogg", Fingerprint.Of(Code, source.Text), () =>
        {
            var sound = EffectRenderer.Render(effect);
            return Finish(sound, Loudness.OfEffect(sound), EffectLoudness + effect.Level);
        });

    public static bool IsDrum(string instrument) => Drums.Value.ContainsKey(instrument);

    /// <summary>
    /// A drum wins over an orchestra instrument of the same name.
    /// </summary>
    private static IInstrument FindInstrument(string name) => IsDrum(name) ? Drums.Value[name] : Orchestra.Instruments[name];

    private static byte[] Finish(Stereo sound, double loudness, double wanted)
    {
        // Decibels become a factor: from -23 to -17 is 6 dB, about twice the height. The limiter
        // must follow, since its knee and ceiling are fixed heights.
        sound.Scale((float)Math.Pow(10, (wanted - loudness) / 20));
        Limiter.Apply(sound);
        return VorbisFile.Write(sound);
    }

    private static IEnumerable<Source> Read(string folder, string pattern) =>
        Directory.EnumerateFiles(Path.Combine(Folders.Sources, folder), pattern)
            .Order(StringComparer.Ordinal)
            .Select(path => new Source(Path.GetFileNameWithoutExtension(path), $"content/{folder}/{Path.GetFileName(path)}", File.ReadAllText(path)));

    private sealed record Source(string Name, string File, string Text);
}

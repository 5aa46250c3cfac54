using Gloamvale.Content.Building;
using Gloamvale.Content.Sounds.Effects;
using Gloamvale.Content.Sounds.Files;
using Gloamvale.Content.Sounds.Instruments;
using Gloamvale.Content.Sounds.Notation;
using Gloamvale.Content.Sounds.Synthesis;
using Gloamvale.Content.Sounds.Tunes;

namespace Gloamvale.Content.Sounds;

/// <summary>Renders all music and sound effects.</summary>
internal static class SoundBuild
{
    private const double MusicLoudness = -17;
    private const double EffectLoudness = -15;

    public static int Run()
    {
        try
        {
            ProductBuild.Run("sounds", [.. Musics(), .. SoundEffects()]);
            return 0;
        }
        catch (NotationException mistake)
        {
            Console.Error.WriteLine(mistake.Message);
            return 1;
        }
    }

    public static IEnumerable<Product> Musics()
    {
        var code = Fingerprint.OfCode(Folders.Code("Sounds"));
        var drumText = File.ReadAllText(Path.Combine(Folders.Sources, "tunes", "drums.sounds"));
        var drums = EffectReader.Read("content/tunes/drums.sounds", drumText).ToDictionary(effect => effect.Name, effect => new Lazy<Drum>(() => new Drum(effect)));
        var names = Orchestra.Instruments.Keys.Concat(drums.Keys).ToHashSet();
        foreach (var (name, file, text) in Texts("tunes", "*.tune"))
        {
            var tune = TuneReader.Read(file, text, names);
            yield return new Product($"sounds/musics/{name}.ogg", Fingerprint.Of(code, drumText, text), () =>
            {
                var loop = new TuneRenderer(tune, instrument => Orchestra.Instruments.GetValueOrDefault(instrument) ?? drums[instrument].Value).Render();
                Master(loop, Loudness.OfMusic(loop), MusicLoudness);
                return VorbisFile.Write(loop);
            });
        }
    }

    public static IEnumerable<Product> SoundEffects()
    {
        var code = Fingerprint.OfCode(Folders.Code("Sounds"));
        foreach (var (_, file, text) in Texts("sounds", "*.sounds"))
            foreach (var effect in EffectReader.Read(file, text))
                yield return new Product($"sounds/soundeffects/{effect.Name}.wav", Fingerprint.Of(code, text), () =>
                {
                    var sound = EffectRenderer.Render(effect);
                    Master(sound, Loudness.OfEffect(sound), EffectLoudness + effect.Level);
                    return WaveFile.Write(sound);
                });
    }

    private static void Master(Stereo sound, double loudness, double wanted)
    {
        sound.Scale((float)Math.Pow(10, (wanted - loudness) / 20));
        Limiter.Apply(sound);
    }

    private static IEnumerable<(string Name, string File, string Text)> Texts(string folder, string pattern) =>
        Directory.EnumerateFiles(Path.Combine(Folders.Sources, folder), pattern)
            .Order(StringComparer.Ordinal)
            .Select(path => (Path.GetFileNameWithoutExtension(path), $"content/{folder}/{Path.GetFileName(path)}", File.ReadAllText(path)));
}

/*
 * Turns the text of a sound file into effects, line by line. A line that starts without a space
 * opens a new effect through ReadHead, and an indented line adds a voice, read by ReadLayer, to
 * the effect opened last. Both cut the end of their line into names and values with Settings, and
 * a mistake anywhere throws, so a caller gets either the whole list or none of it.
 */
using Gloamvale.Content.Sounds.Instruments;
using Gloamvale.Content.Sounds.Notation;

namespace Gloamvale.Content.Sounds.Effects;

/// <summary>Reads the notation of sound effects, which content/sounds/README.md describes.</summary>
internal static class EffectReader
{
    public static IReadOnlyList<Effect> Read(string file, string text)
    {
        var effects = new List<Effect>();
        foreach (var line in SourceLine.Read(file, text))
        {
            // Needs at least one character in the line; the indent alone tells a voice from a
            // head.
            if (!char.IsWhiteSpace(line.Text[0]))
            {
                effects.Add(ReadHead(line));
            }
            else if (effects.Count == 0)
            {
                throw line.Mistake("This voice belongs to no sound: write the sound's name above it, at the start of a line.");
            }
            else
            {
                // Records do not change, so the last effect is replaced by a copy with one more
                // voice.
                effects[^1] = effects[^1] with { Layers = [.. effects[^1].Layers, ReadLayer(line)] };
            }
        }
        // This can only be checked at the end, when no more voices can follow. A text without any
        // sounds passes and gives an empty list.
        return effects.Find(effect => effect.Layers.Count == 0) is { } empty
            ? throw new NotationException($"{file}: The sound '{empty.Name}' has no voices.")
            : effects;
    }

    private static Effect ReadHead(SourceLine line)
    {
        var effect = new Effect(line.Words[0], []);
        // A setting written twice keeps its last value, since each one is applied to the copy made
        // before.
        foreach (var (name, value) in Settings(line, line.Words[1..]))
        {
            effect = name switch
            {
                "level" => effect with { Level = line.ReadNumber(value) },
                "room" => effect with { Room = line.ReadNumber(value) },
                "loop" => effect with { Loop = line.ReadNumber(value) },
                _ => throw line.Mistake($"'{name}' is no setting of a sound: use level, room or loop."),
            };
        }

        return effect;
    }

    private static Layer ReadLayer(SourceLine line)
    {
        var (source, rest) = (line.Words[0], line.Words[1..]);
        // LayerVoice takes any source that is not a wave for an instrument and looks it up
        // unchecked, so unknown names have to stop here. Capitals matter in both lists.
        if (!LayerVoice.Waves.Contains(source) && !Orchestra.Instruments.ContainsKey(source))
        {
            throw line.Mistake($"'{source}' is neither a wave ({string.Join(", ", LayerVoice.Waves)}) nor an instrument.");
        }

        // Pitches start with a digit or a capital, names of settings with a small letter, and the
        // first such word ends the row. In "sine 300>80 A4 for 0.3" the pitches are 300>80 and A4,
        // and "for 0.3" is left as a setting.
        var pitches = rest.TakeWhile(word => char.IsDigit(word[0]) || char.IsUpper(word[0])).ToArray();
        // A voice without pitches still needs one, because the number of pitches decides how many
        // notes are played; it gets a steady 1000 hertz.
        var layer = new Layer { Source = source, Pitches = pitches.Length == 0 ? [new Sweep(1000)] : [.. pitches.Select(word => ReadSweep(line, word))] };
        foreach (var (name, value) in Settings(line, rest[pitches.Length..]))
        {
            // The filters and pan take a sweep and so may move during the sound. The cast for
            // times drops a fraction: 2.7 plays twice.
            layer = name switch
            {
                "at" => layer with { At = line.ReadNumber(value) },
                "for" => layer with { Seconds = line.ReadNumber(value) },
                "level" => layer with { Level = line.ReadNumber(value) },
                "attack" => layer with { Attack = line.ReadNumber(value) },
                "hold" => layer with { Hold = line.ReadNumber(value) },
                "low" => layer with { LowPass = ReadSweep(line, value) },
                "high" => layer with { HighPass = ReadSweep(line, value) },
                "band" => layer with { BandPass = ReadSweep(line, value) },
                "sharp" => layer with { Resonance = line.ReadNumber(value) },
                "wobble" => layer with { Wobble = ReadPair(line, value) },
                "tremble" => layer with { Tremble = ReadPair(line, value) },
                "metal" => layer with { Metal = ReadPair(line, value) },
                "drive" => layer with { Drive = line.ReadNumber(value) },
                "every" => layer with { Every = line.ReadNumber(value) },
                "times" => layer with { Times = (int)line.ReadNumber(value) },
                "step" => layer with { Step = line.ReadNumber(value) },
                "fade" => layer with { Fade = line.ReadNumber(value) },
                "pan" => layer with { Pan = ReadSweep(line, value) },
                _ => throw line.Mistake($"'{name}' is no setting of a voice."),
            };
        }

        return layer;
    }

    private static IEnumerable<(string Name, string Value)> Settings(SourceLine line, string[] words)
    {
        // An odd count would leave Chunk with a last pair of one word, and pair[1] would fail
        // without naming the line.
        if (words.Length % 2 != 0)
        {
            throw line.Mistake($"Settings come as a name and a value; one of '{string.Join(' ', words)}' lacks its other half.");
        }

        return words.Chunk(2).Select(pair => (pair[0], pair[1]));
    }

    /// <summary>Reads points such as "A4&gt;A5" or "300&gt;80", in hertz or as pitches.</summary>
    private static Sweep ReadSweep(SourceLine line, string word) =>
        new([.. word.Split('>').Select(point => Pitch.TryRead(point, out var pitch) ? Pitch.Frequency(pitch) : line.ReadNumber(point))]);

    /// <summary>
    /// Exactly one colon is needed: "6:0.5" gives 6 and 0.5, while "6" and "1:2:3" are mistakes.
    /// </summary>
    private static (float, float) ReadPair(SourceLine line, string word) =>
        word.Split(':') is [var first, var second]
            ? (line.ReadNumber(first), line.ReadNumber(second))
            : throw line.Mistake($"'{word}' should be two numbers such as 6:0.5.");
}

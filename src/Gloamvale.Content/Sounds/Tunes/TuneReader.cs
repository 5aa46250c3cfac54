/*
 * Builds a Tune from its text in one pass, line by line, so parts and sections must stand above
 * the lines that use them. Settings fill fields, section lines choose where the following part
 * lines go, and each play line appends a section to the tune. Play first reads the section's
 * chords, then lets a PartWriter add notes to each named part, and at last moves the end of the
 * tune forward. Anything unreadable stops the reading with an exception.
 */
using Gloamvale.Content.Sounds.Notation;

namespace Gloamvale.Content.Sounds.Tunes;

/// <summary>Reads the notation of tunes, which content/tunes/README.md describes.</summary>
internal sealed class TuneReader
{
    private readonly List<Part> _parts = [];
    private readonly Dictionary<string, Section> _sections = [];
    private readonly List<(double, Chord)> _chords = [];
    private readonly IReadOnlySet<string> _instruments;
    private float _tempo = 100;
    private float _swing = 0.5f;
    private float _room = 1.8f;
    /// <summary>
    /// Play uses the value that holds when it runs, so a beats line counts for the play lines below
    /// it. Tempo, swing and room hold for the whole tune, as last set.
    /// </summary>
    private int _beats = 4;
    /// <summary>
    /// The beats played so far, which is also where the next section starts.
    /// </summary>
    private double _length;
    private Section? _section;

    private TuneReader(IReadOnlySet<string> instruments) => _instruments = instruments;

    public static Tune Read(string file, string text, IReadOnlySet<string> instruments)
    {
        var reader = new TuneReader(instruments);
        foreach (var line in SourceLine.Read(file, text))
        {
            reader.Read(line);
        }

        if (reader._length == 0)
        {
            throw new NotationException($"{file}: The tune plays nothing: end it with lines such as 'play A melody bass'.");
        }

        return new Tune(reader._parts, reader._chords)
        {
            Tempo = reader._tempo,
            BeatsInBar = reader._beats,
            Length = reader._length,
            Swing = reader._swing,
            Room = reader._room,
        };
    }

    private void Read(SourceLine line)
    {
        switch (line.Words)
        {
            case ["tempo", var value]: _tempo = line.ReadNumber(value); break;
            case ["beats", var value]: _beats = (int)line.ReadNumber(value); break;
            case ["swing", var value]: _swing = line.ReadNumber(value); break;
            case ["room", var value]: _room = line.ReadNumber(value); break;
            case ["part", var name, var instrument, .. var settings]: _parts.Add(ReadPart(line, name, instrument, settings)); break;
            case ["section", var name]: _sections[name] = _section = new Section(name); break;
            // The new section is stored after the other one is found, so "section A like A" builds
            // on the earlier A.
            case ["section", var name, "like", var other]:
                _section = new Section(name);
                _section.Follow(FindSection(line, other));
                _sections[name] = _section;
                break;
            case ["play", var name, .. var parts]: Play(line, FindSection(line, name), parts); break;
            // Settings are matched first, so these lines reach the latest section just when no
            // case above fits. The part must be declared already, except for the chords.
            case [var part, _, ..] when _section != null && (part == Section.ChordLine || _parts.Exists(known => known.Name == part)):
                _section.Add(line);
                break;
            default: throw line.Mistake($"'{line.Words[0]}' is neither a part of this tune nor a setting.");
        }
    }

    private Section FindSection(SourceLine line, string name) =>
        _sections.GetValueOrDefault(name) ?? throw line.Mistake($"There is no section '{name}' above.");

    private Part ReadPart(SourceLine line, string name, string instrument, string[] settings)
    {
        if (!_instruments.Contains(instrument))
        {
            throw line.Mistake($"There is no instrument '{instrument}'. There are: {string.Join(", ", _instruments.Order())}.");
        }

        var part = new Part(name, instrument);
        for (var i = 0; i < settings.Length; i++)
        {
            // Moves i on to the value, so that the loop's own step then leads to the next setting.
            // A missing value can only concern the last word, which the message names.
            string Value() => ++i < settings.Length ? settings[i] : throw line.Mistake($"'{settings[^1]}' needs a value.");
            part = settings[i] switch
            {
                "octave" => WithOctave(part, (int)line.ReadNumber(Value())),
                "from" => part with { From = Pitch.TryRead(Value(), out var pitch) ? pitch : throw line.Mistake($"'{settings[i]}' is not a pitch such as G3.") },
                "level" => part with { Level = line.ReadNumber(Value()) },
                "room" => part with { Room = line.ReadNumber(Value()) },
                "echo" => part with { Echo = line.ReadNumber(Value()) },
                "pan" => part with { Pan = line.ReadNumber(Value()) },
                "chorus" => part with { Chorus = true },
                "doubles" => part with { Doubles = Value() },
                var unknown => throw line.Mistake($"'{unknown}' is no setting of a part: use octave, from, level, room, echo, pan, chorus or doubles."),
            };
        }
        return part;
    }

    /// <summary>
    /// Octave also moves From: octave 3 sets it to 48. A from setting must therefore follow octave
    /// to have an effect.
    /// </summary>
    private static Part WithOctave(Part part, int octave) => part with { Octave = octave, From = 12 * (octave + 1) };

    /// <summary>Adds a section to the end of the tune, played by the given parts, perhaps in another key.</summary>
    private void Play(SourceLine line, Section section, string[] parts)
    {
        var raise = 0;
        // A first word with a sign is the shift in semitones, not a part: "play A +2 melody"
        // raises melody by 2.
        if (parts is [['+' or '-', ..] key, .. var rest])
        {
            raise = (int)line.ReadNumber(key);
            parts = rest;
        }
        // The chords come first because the writers look up chord tones in them while they write.
        var chords = ReadChords(line, section, raise);
        foreach (var name in parts)
        {
            var part = _parts.Find(known => known.Name == name) ?? throw line.Mistake($"There is no part '{name}'.");
            // A part's own line wins over that of the part it doubles. Doubling goes one step: the
            // doubled part's own Doubles is not followed.
            var bars = section.Find(name) ?? (part.Doubles == null ? null : section.Find(part.Doubles))
                ?? throw line.Mistake($"'{name}' has no line in section {section.Name}.");
            var writer = new PartWriter(part, chords, _beats, raise);
            for (var i = 0; i < bars.Count; i++)
            {
                writer.Write(bars[i], _length + i * _beats);
            }
        }
        _chords.AddRange(chords);
        // Stands last, since chords and bars above are placed from the old length.
        _length += section.Length * _beats;
    }

    private List<(double Start, Chord Chord)> ReadChords(SourceLine line, Section section, int raise)
    {
        var chords = new List<(double, Chord)>();
        var bars = section.Find(Section.ChordLine) ?? throw line.Mistake($"Section {section.Name} has no chords.");
        for (var i = 0; i < bars.Count; i++)
        {
            for (var step = 0; step < bars[i].Steps.Length; step++)
            {
                var name = bars[i].Steps[step];
                // Adds no entry, so the chord before goes on: PartWriter takes the latest one that
                // has started.
                if (name == "-")
                {
                    continue;
                }

                if (!Chord.TryRead(name, out var chord))
                {
                    throw bars[i].Line.Mistake($"'{name}' is not a chord.");
                }

                // With 16 beats played and 4 in a bar, the second of two steps in the second bar
                // starts at 16 + (1 + 0.5) * 4 = 22. The cast keeps 1 / 2 from becoming 0.
                chords.Add((_length + (i + (double)step / bars[i].Steps.Length) * _beats, chord.Raise(raise)));
            }
        }

        return chords;
    }
}

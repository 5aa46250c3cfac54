using System.Text;
using SkiaSharp;

namespace Quarn.Desktop;

/// <summary>
/// Chooses among the installed fonts: first those made for the wanted forms, then whichever has the character.
/// It looks at the files itself, since not every build of the drawing library can ask the system.
/// </summary>
internal sealed class SystemFonts
{
    /// <summary>How the files of good fonts begin on Linux, macOS and Windows, best first.</summary>
    private static readonly string[] Japanese =
    [
        "NotoSansCJK-Regular", "NotoSansCJK-", "NotoSansCJKjp-Regular", "YuGothM", "meiryo", "NotoSansJP", "SourceHanSans",
        "ヒラギノ角ゴシック W4", "ヒラキ\u3099ノ角コ\u3099シック W4", "ipag", "TakaoGothic", "VL-Gothic",
    ];

    private static readonly string[] TraditionalChinese =
    [
        "NotoSansCJK-Regular", "NotoSansCJK-", "NotoSansCJKtc-Regular", "msjh.", "NotoSansTC", "PingFang", "STHeiti Medium",
    ];

    private static readonly string[] Others = ["wqy-", "DroidSansFallback", "seguisym", "NotoSans-Regular", "DejaVuSans."];

    /// <summary>How the file of a bold font is called, seen from the regular one.</summary>
    private static readonly (string Regular, string Bold)[] Weights =
    [
        ("-Regular", "-Bold"), ("W4", "W7"), ("YuGothM", "YuGothB"), ("meiryo.", "meiryob."), ("msjh.", "msjhbd."), ("DejaVuSans.", "DejaVuSans-Bold."),
    ];

    private const int Regular = 400;
    private const int Bold = 700;
    private static readonly SKFourByteTag WeightAxis = new('w', 'g', 'h', 't');

    private readonly List<SKFont> _open = [];
    private readonly Dictionary<SKTypeface, string> _sources = [];
    private readonly Dictionary<SKTypeface, SKTypeface?> _bold = [];
    private readonly Queue<string> _files;
    private readonly string _face;

    public SystemFonts(IdeographForms forms)
    {
        var isChinese = forms == IdeographForms.TraditionalChinese;
        string[] preferred = isChinese ? [.. TraditionalChinese, .. Japanese, .. Others] : [.. Japanese, .. TraditionalChinese, .. Others];
        _face = isChinese ? "TC" : "JP";
        _files = new Queue<string>(FindFiles().OrderBy(file => Rank(file, preferred)).ThenBy(file => file, StringComparer.Ordinal));
        HasIdeographs = OpenUntil(new Rune(isChinese ? '說' : 'あ'));
        if (!HasIdeographs)
        {
            Log.Warning($"No installed font has {(isChinese ? "Chinese" : "Japanese")} characters: install one, such as Noto Sans CJK.");
        }

        if (_open.Count == 0)
        {
            _open.Add(new SKFont(SKTypeface.Default));
        }
    }

    public SKTypeface Main => _open[0].Typeface;

    /// <summary>Whether a font for the wanted forms is installed.</summary>
    public bool HasIdeographs { get; }

    /// <summary>A font that has the character. Where no bold one is installed, the regular one gets thicker strokes.</summary>
    public SKFont CreateFont(Rune character, float size, bool isBold)
    {
        var regular = Find(character);
        if (isBold && FindBold(regular) is { } bold)
        {
            var font = new SKFont(bold, size);
            if (font.ContainsGlyph(character.Value))
            {
                return font;
            }

            font.Dispose();
        }

        return new SKFont(regular, size) { Embolden = isBold };
    }

    /// <summary>One file may hold a face for each country, which its name ends with, and each face all weights, from which the thinnest comes unasked.</summary>
    internal SKTypeface? Open(string file, int weight)
    {
        var first = SKTypeface.FromFile(file);
        var face = first;
        for (var i = 1; face is not null && Path.GetExtension(file) == ".ttc" && !face.FamilyName.EndsWith(_face, StringComparison.Ordinal); i++)
        {
            face = SKTypeface.FromFile(file, i);
        }

        face ??= first;
        return face is not null && HasWeights(face) ? face.Clone([new SKFontVariationPositionCoordinate { Axis = WeightAxis, Value = weight }]) : face;
    }

    private SKTypeface? FindBold(SKTypeface regular)
    {
        if (!_bold.TryGetValue(regular, out var bold))
        {
            var file = _sources.GetValueOrDefault(regular, "");
            bold = HasWeights(regular)
                ? Open(file, Bold)
                : Weights.Select(weight => file.Replace(weight.Regular, weight.Bold, StringComparison.Ordinal))
                    .Where(other => other != file && File.Exists(other))
                    .Select(other => Open(other, Bold))
                    .FirstOrDefault();
            _bold[regular] = bold;
        }

        return bold;
    }

    private SKTypeface Find(Rune character)
    {
        foreach (var font in _open)
        {
            if (font.ContainsGlyph(character.Value))
            {
                return font.Typeface;
            }
        }

        // Invisible characters are in few fonts; opening all for their sake would take long.
        return !Rune.IsControl(character) && !Rune.IsWhiteSpace(character) && OpenUntil(character) ? _open[^1].Typeface : Main;
    }

    /// <summary>Opens further fonts up to the first that has the character; false when none has it.</summary>
    private bool OpenUntil(Rune character)
    {
        while (_files.TryDequeue(out var file))
        {
            if (Open(file, Regular) is { } typeface)
            {
                _open.Add(new SKFont(typeface));
                _sources[typeface] = file;
                if (_open[^1].ContainsGlyph(character.Value))
                {
                    return true;
                }
            }
        }

        return false;
    }

    private static bool HasWeights(SKTypeface face) => face.VariationDesignParameters.Any(axis => axis.Tag == WeightAxis);

    private static int Rank(string file, string[] preferred)
    {
        var name = Path.GetFileName(file);
        var rank = Array.FindIndex(preferred, start => name.StartsWith(start, StringComparison.OrdinalIgnoreCase));
        return rank >= 0 ? rank : name.Contains("Regular", StringComparison.Ordinal) ? preferred.Length : preferred.Length + 1;
    }

    private static IEnumerable<string> FindFiles()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string[] folders =
        [
            "/usr/share/fonts",
            "/usr/local/share/fonts",
            "/System/Library/Fonts",
            "/Library/Fonts",
            Path.Combine(home, ".fonts"),
            Path.Combine(home, ".local/share/fonts"),
            Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
        ];
        var options = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        return folders.Distinct()
            .Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*", options))
            .Where(file => Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc");
    }
}

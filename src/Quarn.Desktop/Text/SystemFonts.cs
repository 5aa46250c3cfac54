using System.Text;
using SkiaSharp;

namespace Quarn.Desktop;

/// <summary>
/// Chooses among the installed fonts: first those made for Japanese, then whichever has the character.
/// It looks at the files itself, since not every build of the drawing library can ask the system.
/// </summary>
internal sealed class SystemFonts
{
    /// <summary>How the files of good fonts begin on Linux, macOS and Windows, best first.</summary>
    private static readonly string[] Preferred =
    [
        "NotoSansCJK-Regular", "NotoSansCJK-", "NotoSansCJKjp-Regular", "NotoSansJP", "SourceHanSans",
        "ヒラギノ角ゴシック W4", "Hiragino", "YuGothM", "meiryo", "ipag", "TakaoGothic", "VL-Gothic",
        "NotoSansCJKtc-Regular", "NotoSansTC", "PingFang", "msjh", "wqy-", "DroidSansFallback",
        "seguisym", "NotoSans-Regular", "DejaVuSans.",
    ];

    private readonly List<SKFont> _open = [];
    private readonly Queue<string> _files = new(FindFiles().OrderBy(Rank).ThenBy(file => file, StringComparer.Ordinal));

    public SystemFonts()
    {
        if (!OpenUntil(new Rune('あ')))
        {
            Log.Warning("No installed font has Japanese characters: install one, such as Noto Sans CJK.");
        }

        if (_open.Count == 0)
        {
            _open.Add(new SKFont(SKTypeface.Default));
        }
    }

    public SKTypeface Main => _open[0].Typeface;

    public SKTypeface Find(Rune character)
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
            if (SKTypeface.FromFile(file) is { } typeface)
            {
                _open.Add(new SKFont(typeface));
                if (_open[^1].ContainsGlyph(character.Value))
                {
                    return true;
                }
            }
        }

        return false;
    }

    private static int Rank(string file)
    {
        var name = Path.GetFileName(file);
        var rank = Array.FindIndex(Preferred, start => name.StartsWith(start, StringComparison.OrdinalIgnoreCase));
        return rank >= 0 ? rank : name.Contains("Regular", StringComparison.Ordinal) ? Preferred.Length : Preferred.Length + 1;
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

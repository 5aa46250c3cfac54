using System.Globalization;

namespace Quarn;

/// <summary>Reads the tags &lt;color=…&gt;, &lt;size=…&gt; and &lt;b&gt; of a text. Anything else in angle brackets is text.</summary>
internal sealed class TextTags
{
    private static readonly Dictionary<string, Color>.AlternateLookup<ReadOnlySpan<char>> Names =
        new Dictionary<string, Color>(StringComparer.OrdinalIgnoreCase)
        {
            ["black"] = Color.Black,
            ["blue"] = Color.FromRgb(0x0000FF),
            ["cyan"] = Color.FromRgb(0x00FFFF),
            ["gray"] = Color.FromRgb(0x808080),
            ["green"] = Color.FromRgb(0x008000),
            ["grey"] = Color.FromRgb(0x808080),
            ["lime"] = Color.FromRgb(0x00FF00),
            ["magenta"] = Color.FromRgb(0xFF00FF),
            ["orange"] = Color.FromRgb(0xFFA500),
            ["purple"] = Color.FromRgb(0x800080),
            ["red"] = Color.FromRgb(0xFF0000),
            ["white"] = Color.White,
            ["yellow"] = Color.FromRgb(0xFFFF00),
        }.GetAlternateLookup<ReadOnlySpan<char>>();

    private readonly Stack<Color> _colors = new();
    private readonly Stack<float> _sizes = new();
    private int _boldTags;

    public Color? CurrentColor => _colors.TryPeek(out var color) ? color : null;

    public float? CurrentSize => _sizes.TryPeek(out var size) ? size : null;

    public bool IsBold => _boldTags > 0;

    public void Reset()
    {
        _colors.Clear();
        _sizes.Clear();
        _boldTags = 0;
    }

    /// <summary>The length of the tag at the start of the text, or 0 when there is none.</summary>
    public int Read(ReadOnlySpan<char> text)
    {
        var length = text[0] == '<' ? text.IndexOf('>') + 1 : 0;
        return length > 0 && Apply(text[1..(length - 1)]) ? length : 0;
    }

    private static bool TryReadColor(ReadOnlySpan<char> text, out Color color)
    {
        if (!text.StartsWith("#"))
        {
            return Names.TryGetValue(text, out color);
        }

        color = default;
        if (text.Length is not (7 or 9) || !uint.TryParse(text[1..], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var value))
        {
            return false;
        }

        color = text.Length == 7
            ? Color.FromRgb((int)value)
            : Color.FromRgb((int)(value >> 8)).WithAlpha((value & 0xFF) / 255f);
        return true;
    }

    private bool Apply(ReadOnlySpan<char> tag)
    {
        if (tag.StartsWith("color=") && TryReadColor(tag[6..].Trim('"'), out var color))
        {
            _colors.Push(color);
            return true;
        }

        if (tag.StartsWith("size=")
            && float.TryParse(tag[5..].Trim('"'), NumberStyles.Float, CultureInfo.InvariantCulture, out var size)
            && size > 0)
        {
            _sizes.Push(size);
            return true;
        }

        switch (tag)
        {
            case "b":
                _boldTags++;
                return true;
            case "/b" when _boldTags > 0:
                _boldTags--;
                return true;
            case "/color":
                return _colors.TryPop(out _);
            case "/size":
                return _sizes.TryPop(out _);
            default:
                return false;
        }
    }
}

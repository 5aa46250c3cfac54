using System.Text;

namespace Quarn;

/// <summary>Where a line may end. Latin words stay whole; Japanese and Chinese break between most characters.</summary>
internal static class LineBreaks
{
    private const string NeverFirst =
        "、。，．・：；？！゛゜ヽヾゝゞ々ー）］｝〕〉》」』】〙〗〟’”｠»ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ…‥–—,.:;?!)]}%％";

    private const string NeverLast = "（［｛〔〈《「『【〘〖〝‘“｟«([{";

    public static bool IsAllowedBetween(Rune before, Rune after)
    {
        if (Rune.IsWhiteSpace(after))
        {
            return false;
        }

        if (Rune.IsWhiteSpace(before))
        {
            return true;
        }

        return (IsWide(before) || IsWide(after) || before.Value == '-') && !Contains(NeverFirst, after) && !Contains(NeverLast, before);
    }

    public static bool IsWide(Rune character) => character.Value is (>= 0x2E80 and < 0xA4D0) or (>= 0xAC00 and < 0xD7A4)
        or (>= 0xF900 and < 0xFB00) or (>= 0xFE30 and < 0xFE70) or (>= 0xFF00 and < 0xFFF0) or >= 0x1F000;

    private static bool Contains(string characters, Rune character) =>
        character.IsBmp && characters.Contains((char)character.Value);
}

using System.Text;

namespace Quarn;

/// <summary>Where a line may end. Latin words stay whole; Japanese and Chinese break between most characters.</summary>
internal static class LineBreaks
{
    public const int BestRating = 4;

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

        // A hyphen before a digit is a minus sign.
        var isAfterHyphen = before.Value == '-' && !Rune.IsDigit(after);
        return (IsWide(before) || IsWide(after) || isAfterHyphen) && !Contains(NeverFirst, after) && !Contains(NeverLast, before);
    }

    /// <summary>
    /// How well a line ends there, blanks aside: best with a sentence, then a comma, then an object, or before a word that
    /// begins without kana. Between Latin words the end of a sentence counts, and a comma where the lines get about as full.
    /// </summary>
    public static float Rate(Rune before, Rune after) => before.Value switch
    {
        '。' or '！' or '？' => BestRating,

        // A particle belongs to what is quoted before it.
        '」' when IsHiragana(after) => 0,
        '、' or '，' or '：' or '；' or '…' or '」' => 3,
        '.' or '!' or '?' => 1,
        ',' or ';' or ':' => 0.1f,

        // する makes one word with its object.
        'を' => after.Value is 'す' or 'し' ? 1 : 2,
        _ when !IsHiragana(before) || IsHiragana(after) => 0,

        // These two only make the word after them polite.
        'お' or 'ご' => 0,

        // After these, a verb often goes on, as in 持ち込む.
        'き' or 'ぎ' or 'し' or 'ち' or 'び' or 'み' or 'り' => 1,
        _ => 2,
    };

    public static bool IsWide(Rune character) => character.Value is (>= 0x2E80 and < 0xA4D0) or (>= 0xAC00 and < 0xD7A4)
        or (>= 0xF900 and < 0xFB00) or (>= 0xFE30 and < 0xFE70) or (>= 0xFF00 and < 0xFFF0) or >= 0x1F000;

    private static bool IsHiragana(Rune character) => character.Value is >= 'ぁ' and <= 'ゟ';

    private static bool Contains(string characters, Rune character) =>
        character.IsBmp && characters.Contains((char)character.Value);
}

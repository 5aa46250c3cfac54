using System.Text;

namespace Quarn;

/// <summary>One character of a laid-out text.</summary>
/// <param name="Character">Which one.</param>
/// <param name="Index">Where it begins in the text, tags included.</param>
/// <param name="X">The pen's distance from the start of the line.</param>
/// <param name="Advance">How far it moves the pen.</param>
/// <param name="Size">Its font size.</param>
/// <param name="IsBold">Whether its strokes are heavy.</param>
/// <param name="Color">What a tag says, if any.</param>
internal readonly record struct PlacedCharacter(
    Rune Character, int Index, float X, float Advance, float Size, bool IsBold, Color? Color)
{
    public float Right => X + Advance;
}

using System.Text;

namespace Quarn;

/// <summary>One character of a laid-out text.</summary>
/// <param name="Character">Which one.</param>
/// <param name="Index">Where it begins in the text, tags included.</param>
/// <param name="X">The pen's distance from the start of the line.</param>
/// <param name="Size">Its font size.</param>
/// <param name="Color">What a tag says, if any.</param>
internal readonly record struct PlacedCharacter(Rune Character, int Index, float X, float Size, Color? Color);

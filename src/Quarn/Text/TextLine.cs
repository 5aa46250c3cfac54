namespace Quarn;

/// <summary>One line of a laid-out text.</summary>
/// <param name="First">Its first character in the layout.</param>
/// <param name="Count">How many characters it has.</param>
/// <param name="Start">Where it begins in the text, tags included.</param>
/// <param name="Width">Without the blanks at its end.</param>
/// <param name="Size">The largest font size in it.</param>
/// <param name="IsParagraphEnd">Whether the text itself ends the line, not the right edge.</param>
internal readonly record struct TextLine(int First, int Count, int Start, float Width, float Size, bool IsParagraphEnd);

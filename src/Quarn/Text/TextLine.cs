namespace Quarn;

/// <summary>One line of a laid-out text.</summary>
/// <param name="First">Its first character in the layout.</param>
/// <param name="Count">How many characters it has.</param>
/// <param name="Width">Without the blanks at its end.</param>
/// <param name="Size">The largest font size in it.</param>
internal readonly record struct TextLine(int First, int Count, float Width, float Size);

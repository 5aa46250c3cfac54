namespace Pelvane.Gloamvale;

public static class ColorExtensions
{
    /// <summary>Colours a text wherever it is shown.</summary>
    /// <param name="text">The text to colour.</param>
    /// <param name="hexColor">One of <see cref="ColorConstants"/>.</param>
    public static string ToRichText(this string text, string hexColor) => $"<color={hexColor}>{text}</color>";
}

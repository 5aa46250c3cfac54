/*
 * Lays out what the pages have in common: a column that fills the page up to its margins, with the
 * title on top. Callers add their content to the returned column, where it follows the title.
 */
namespace Quarn.Desktop.Tests.Pages;

internal static class PageColumn
{
    /// <summary>A page's content, one below the other, under its title.</summary>
    public static QuarnObject Add(QuarnObject page, string title)
    {
        var column = page.AddChild("Column", RectTransform.Fill(new Edges(32, 32, 48, 32)), new VerticalLayoutGroup { Spacing = 24 }).Object;
        column.AddChild("Title", new RectTransform(), new Text
        {
            Content = title,
            FontSize = 56,
            Alignment = Alignment.UpperCenter,
            Outline = new Outline(Palette.Outline, 4),
        });
        return column;
    }
}

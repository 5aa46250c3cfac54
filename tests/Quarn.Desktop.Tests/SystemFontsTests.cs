using SkiaSharp;

namespace Quarn.Desktop.Tests;

public sealed class SystemFontsTests
{
    /// <summary>Both faces of the file, "JP" and "TC", have one letter: a stem as wide as the weight, from 100 to 900.</summary>
    [Fact]
    public void AFontWithAllWeightsOpensWithTheAskedOneAndInTheRightForms()
    {
        var fonts = new SystemFonts(IdeographForms.TraditionalChinese);

        Assert.Equal(("Weights TC", 400), Measure(400));
        Assert.Equal(("Weights TC", 700), Measure(700));

        (string Name, float Width) Measure(int weight)
        {
            using var face = fonts.Open(Path.Combine(AppContext.BaseDirectory, "Weights.ttc"), weight)!;
            using var font = new SKFont(face, 1000);
            using var letter = font.GetGlyphPath(font.GetGlyph('I'));
            return (face.FamilyName, MathF.Round(letter.Bounds.Width));
        }
    }
}

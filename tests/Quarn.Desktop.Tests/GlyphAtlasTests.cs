/*
 * Checks that a change of the ideograph forms redraws a character whose shape depends on the
 * country and leaves a Latin letter as it was. It draws both before and after the change and
 * compares their pixels.
 */
using System.Text;

namespace Quarn.Desktop.Tests;

public sealed class GlyphAtlasTests
{
    [Fact]
    public void SharedCharactersTakeTheFormsOfTheChosenCountry()
    {
        var atlas = new GlyphAtlas();
        var japanese = (Draw('骨'), Draw('A'));
        var version = atlas.Version;
        atlas.Forms = IdeographForms.TraditionalChinese;
        var chinese = (Draw('骨'), Draw('A'));

        Assert.True(atlas.Version > version);
        Assert.NotEqual(japanese.Item1, chinese.Item1);
        Assert.Equal(japanese.Item2, chinese.Item2);

        // Compares pixels instead of places, since a glyph may lie elsewhere in the atlas after
        // the change. A Uv.X of 0.25 on a page 512 wide gives column 128, and each pixel takes 4
        // bytes.
        string Draw(char character)
        {
            var glyph = atlas.GetGlyph(new Rune(character), 24);
            var page = (PixelTexture)glyph.Texture!;
            var (x, y) = ((int)(glyph.Uv.X * page.Width), (int)(glyph.Uv.Y * page.Height));
            var rows = Enumerable.Range(y, (int)glyph.Area.Height);
            return string.Concat(rows.Select(row => Convert.ToHexString(page.Pixels, (row * page.Width + x) * 4, (int)glyph.Area.Width * 4)));
        }
    }
}

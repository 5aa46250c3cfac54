using System.Numerics;

namespace Quarn.Tests.Ui;

/// <summary>Without a window, wide characters are as wide as their size and others half as wide.</summary>
public sealed class TextTests
{
    private readonly FrameLoop _loop = new();
    private readonly QuarnObject _page;

    public TextTests() => _page = Canvas.Create("Page").Object;

    [Theory]
    [InlineData("the old gate", 80, "the old |gate")]
    [InlineData("lanternlight", 50, "lante|rnlig|ht")]
    [InlineData("well-lit axe -1", 50, "well-|lit |axe |-1")]
    [InlineData("霧が深い。灯り", 80, "霧が深|い。灯り")]
    [InlineData("彼は「灯り」と言う", 60, "彼は|「灯|り」と|言う")]
    [InlineData("one\r\ntwo\n\nthree", 500, "one|two||three")]
    [InlineData("a<color=#FF0000>b</color><size=40>c</size><i>", 500, "abc<i>")]
    [InlineData("灯½", 500, "灯")]
    [InlineData("", 500, "")]
    public void LinesBreakWhereReadersExpectThem(string content, float width, string lines)
    {
        var layout = new TextLayout();

        // Test data can't hold half a surrogate pair.
        layout.Run(content.Replace('½', '\uD83D'), new TextStyle(20, false, 0), width);
        Assert.Equal(lines, Read(layout));
    }

    [Theory]
    [InlineData("a bread rolls by it", 170, "a bread rolls |by it")]
    [InlineData("no\na bread rolls by it", 170, "no|a bread rolls |by it")]
    [InlineData("lanternlight a", 120, "lanternlight |a")]
    [InlineData("底で、なにかが番をしている。", 180, "底で、なにかが|番をしている。")]
    [InlineData("また来てね。おいしいパンを焼くよ。", 240, "また来てね。|おいしいパンを焼くよ。")]
    [InlineData("また来てね。おいしいパンを焼くからね。", 200, "また来てね。おいしい|パンを焼くからね。")]
    [InlineData("このダンジョンはアイテムを持ち込むことが出来ません。", 380, "このダンジョンはアイテムを|持ち込むことが出来ません。")]
    [InlineData("目の前のモンスターをはさんで、動きを止める。", 240, "目の前のモンスターを|はさんで、動きを止める。")]
    [InlineData("目の前のモンスターをはさんで、動きを止める。", 240, "目の前のモンスターを|はさんで、動きを止める。", 3)]
    [InlineData("チェックポイントから持ち込みなしでクリア", 240, "チェックポイントから|持ち込みなしでクリア")]
    [InlineData("かくれたワナも、はずかしがりやのおばけも見える。", 420, "かくれたワナも、|はずかしがりやのおばけも見える。")]
    [InlineData("「スープの冷めない距離」をクリアしよう。", 360, "「スープの冷めない距離」を|クリアしよう。")]
    [InlineData("緑の部分も食べる？ 満腹度が30回復する。", 300, "緑の部分も食べる？ |満腹度が30回復する。")]
    [InlineData("Cures poison. Tastes of strawberries.", 260, "Cures poison. |Tastes of strawberries.")]
    [InlineData("Turns a monster into another one, from any floor.", 360, "Turns a monster into another one, |from any floor.")]
    [InlineData("I found these while I was looking!", 240, "I found these while |I was looking!")]
    [InlineData("Enter or X confirms it.", 140, "Enter or X |confirms it.")]
    [InlineData("只要有麵包，哪裡都能去。", 160, "只要有麵包，|哪裡都能去。")]
    [InlineData("灯りは、ここだlanternlight。霧が", 160, "灯りは、ここだ|lanternlight。|霧が")]
    [InlineData("灯。霧が", 0, "灯|。|霧|が")]
    public void LinesEndEarlierWhereThatReadsBetter(string content, float width, string lines, int mostLines = 0)
    {
        var layout = new TextLayout();
        layout.Run(content, new TextStyle(20, false, mostLines, AvoidsStubs: true), width);
        Assert.Equal(lines, Read(layout));
    }

    [Theory]
    [InlineData("the old gate", 120, 1, "the old gate", 20)]
    [InlineData("the old gate", 106, 1, "the old gate", 17.6f)]
    [InlineData("the old gate", 80, 2, "the old |gate", 20)]
    [InlineData("the old gate", 66, 2, "the old |gate", 18.8f)]
    [InlineData("the old gate", 66, 1, "the o...", 16.4f)]
    [InlineData("the old gate awakes", 80, 2, "the old |gate...", 16.4f)]
    [InlineData("lanternlight", 50, 3, "lan...", 16.4f)]
    [InlineData("one\ntwo\nthree", 500, 2, "one|two...", 16.4f)]
    [InlineData("霧が深い灯り", 60, 1, "霧が…", 16.4f)]
    [InlineData("", 50, 1, "", 20)]
    public void ATextWithFewLinesShrinksThenWrapsThenEndsInAnEllipsis(string content, float width, int mostLines, string lines, float size)
    {
        var layout = new TextLayout();
        layout.Run(content, new TextStyle(20, false, mostLines), width);
        Assert.Equal(lines, Read(layout));
        Assert.Equal(size, layout.Lines[0].Size, 0.001f);
        Assert.InRange(layout.Width, 0, width);
    }

    [Fact]
    public void TagsChangeColourAndSizeUntilTheyEnd()
    {
        var layout = new TextLayout();
        layout.Run("a<color=red>b<size=40><color=#00FF0080>c</color></size>d</color>e", new TextStyle(20, false, 0), 500);
        Assert.Equal(
            [(20, null), (20, new Color(1, 0, 0)), (40, new Color(0, 1, 0, 128 / 255f)), (20, new Color(1, 0, 0)), (20, (Color?)null)],
            layout.Characters.Select(character => (character.Size, character.Color)));
        Assert.Equal(60, layout.Width);
        Assert.Equal(48, layout.Height);
    }

    [Fact]
    public void ATextKnowsTheRoomThatItNeedsAndHowMuchOfItIsSeen()
    {
        var text = _page.AddChild("Text", RectTransform.At(Alignment.MiddleCenter, 80, 50), new Text { Content = "the old gate", FontSize = 20 });
        Assert.Equal(120, text.PreferredWidth);
        Assert.Equal(48, text.PreferredHeight);
        Assert.Equal("the old ".Length, text.CountVisibleCharacters("the old gate is awake") - "gate is ".Length);

        text.Content += " is awake";
        Assert.Equal(72, text.PreferredHeight);
    }

    [Fact]
    public void CharactersStandWhereTheAlignmentSays()
    {
        Fonts.Source = new BlockGlyphs();
        try
        {
            var text = _page.AddChild("Text", RectTransform.At(Alignment.MiddleCenter, 100, 60), new Text { Content = "ab", FontSize = 20 });
            Assert.Equal(new Vector2(-50, 30), Draw().Min(Vector2.Min) with { Y = 30 });
            text.Alignment = Alignment.LowerRight;
            Assert.Equal(new Vector2(50, -30), Draw().Max(Vector2.Max) with { Y = -30 });
            text.Alignment = Alignment.MiddleCenter;
            var corners = Draw();
            Assert.Equal(Vector2.Zero, corners.Min(Vector2.Min) + corners.Max(Vector2.Max));
        }
        finally
        {
            Fonts.Source = new PlainGlyphSource();
        }
    }

    private static string Read(TextLayout layout) => string.Join('|', layout.Lines.Select(line =>
        string.Concat(layout.Characters.Skip(line.First).Take(line.Count).Select(character => character.Character))));

    private Corners Draw()
    {
        var list = new DrawList();
        _loop.Draw(list);
        return new Corners([.. list.Vertices.ToArray().Select(vertex => vertex.Position)]);
    }

    private sealed record Corners(Vector2[] Points)
    {
        public Vector2 Min(Func<Vector2, Vector2, Vector2> choose) => Points.Aggregate(choose);

        public Vector2 Max(Func<Vector2, Vector2, Vector2> choose) => Points.Aggregate(choose);
    }

    /// <summary>Every character is a square of half its size, standing in the middle of its line.</summary>
    private sealed class BlockGlyphs : IGlyphSource
    {
        private readonly Texture _texture = new("Block", 1, 1);

        public float Ascent => 0.75f;

        public float LineHeight => 1;

        public IdeographForms Forms { get; set; }

        public int Version => 0;

        public float GetAdvance(System.Text.Rune character, bool isBold = false) => 0.5f;

        public Glyph GetGlyph(System.Text.Rune character, float size, float outline = 0, bool isBold = false) =>
            new(_texture, new Rect(0, 0, 1, 1), new Rect(0, 0, size / 2, size / 2));
    }
}

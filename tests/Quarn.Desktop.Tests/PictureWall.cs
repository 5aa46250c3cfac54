/*
 * Draws a grid of small test pictures, each by a different way of drawing, and names the colour
 * expected in the middle of each. Draw first paints the off-screen target, which two of the
 * pictures use, and then the screen with its blue ground and the pictures in the table's order.
 * The wall also notes pauses and its end in the list that its creator passed in.
 */
using System.Numerics;
using System.Text;

namespace Quarn.Desktop.Tests;

/// <summary>Pictures side by side on a blue ground, each with the colour that its middle has to show.</summary>
internal sealed class PictureWall(List<string> lifeEvents) : QuarnBehaviour, IDrawPass
{
    /// <summary>
    /// Two pixels: opaque red, and green with an alpha of 128, which is about half.
    /// </summary>
    private static readonly PixelTexture Halves = Paint("halves", [255, 0, 0, 255, 0, 255, 0, 128]);
    /// <summary>
    /// Three red pixels, the middle one with an alpha of only 60, about 0.24. As a shape it has its
    /// hole there.
    /// </summary>
    private static readonly PixelTexture Gap = Paint("gap", [255, 0, 0, 255, 255, 0, 0, 60, 255, 0, 0, 255]);
    private static readonly RenderTarget Offscreen = new("off-screen", 8, 8);
    /// <summary>
    /// Opens with no bytes, and its reader throws, so drawing it has to cope with a picture that
    /// can't be read.
    /// </summary>
    private static readonly PictureFile Damaged = PictureFile.Open("damaged", [], static () => throw new InvalidDataException("It is damaged."));

    /// <summary>
    /// What is see-through mixes with the ground of (0, 0, 0.8): half red gives (0.5, 0, 0.8 × 0.5)
    /// = (0.5, 0, 0.4). "mixed" moves red a quarter of the way to (0, 1, 1), which gives (0.75,
    /// 0.25, 0.25). The narrow texture areas stay within one pixel's colour, away from the blend
    /// between neighbours.
    /// </summary>
    public static readonly (string Name, Action<DrawList, Rect> Draw, Vector3 Expected)[] Pictures =
    [
        ("ground", (_, _) => { }, new(0, 0, 0.8f)),
        ("plain", (list, place) => Draw(list, place, null, default, Color.White), new(1, 1, 1)),
        ("see-through", (list, place) => Draw(list, place, null, default, new Color(1, 0, 0, 0.5f)), new(0.5f, 0, 0.4f)),
        ("left half", (list, place) => Draw(list, place, Halves, new Rect(0, 0, 0.1f, 1), Color.White), new(1, 0, 0)),
        ("right half", (list, place) => Draw(list, place, Halves, new Rect(0.9f, 0, 0.1f, 1), Color.White), new(0, 0.5f, 0.4f)),
        ("mixed", (list, place) => Draw(list, place, Halves, new Rect(0, 0, 0.1f, 1), Color.White, new ColorMix { Color = new Color(0, 1, 1, 0.25f) }), new(0.75f, 0.25f, 0.25f)),
        ("clipped", DrawClipped, new(0, 0, 0.8f)),
        ("within a shape", (list, place) => DrawCut(list, place, new Rect(0, 0, 1, 1)), new(1, 1, 1)),
        ("in a shape's hole", (list, place) => DrawCut(list, place, new Rect(0, 0, 3, 1)), new(0, 0, 0.8f)),
        ("off-screen, above", (list, place) => Draw(list, place, Offscreen, new Rect(0, 0, 1, 0.4f), Color.White), new(1, 1, 0)),
        ("off-screen, below", (list, place) => Draw(list, place, Offscreen, new Rect(0, 0.6f, 1, 0.4f), Color.White), new(0, 0, 0.8f)),
        ("character", DrawCharacter, new(1, 1, 1)),
        ("damaged", (list, place) => Draw(list, place, Damaged, new Rect(0, 0, 0.1f, 0.1f), Color.White), new(1, 0, 0)),
    ];

    public int DrawOrder => 0;

    /// <summary>Asks the graphics card for something impossible, which ends the program.</summary>
    public bool IsTooMuch { get; set; }

    /// <summary>
    /// Four to a row, 160 apart and 120 wide, with later rows further down: picture 5 lies at x =
    /// 40 + 160 = 200 and y = 1100 - 160 = 940.
    /// </summary>
    public static Rect PlaceOf(int picture) => new(40 + picture % 4 * 160, 1100 - picture / 4 * 160, 120, 120);

    public void Draw(DrawList list)
    {
        list.View = new DrawView(new Rect(0, 0, 8, 8), new Rect(0, 0, 8, 8), Offscreen, Color.Clear);
        // Y points up here, so this fills the upper half with yellow and leaves the lower one
        // clear. Texture areas count from the top, so 0 to 0.4 shows yellow and 0.6 to 1 lets the
        // ground through.
        list.Quad(Matrix3x2.Identity, new Rect(0, 4, 8, 4), null, default, new Color(1, 1, 0));
        list.View = new DrawView(Rect.FromCorners(Vector2.Zero, Screen.ReferenceSize), Screen.Viewport, null, new Color(0, 0, 0.8f));
        for (var i = 0; i < Pictures.Length; i++)
        {
            Pictures[i].Draw(list, PlaceOf(i));
        }

        if (IsTooMuch)
        {
            Draw(list, PlaceOf(0), new Texture("impossible", -1, -1), default, Color.White);
        }
    }

    protected override void OnPause(bool isPaused) => lifeEvents.Add(isPaused ? "pause" : "resume");

    protected override void OnDestroy() => lifeEvents.Add("destroy");

    private static void Draw(DrawList list, Rect place, Texture? texture, Rect uv, Color color, ColorMix? mix = null) =>
        list.Quad(Matrix3x2.Identity, place, texture, uv, color, mix);

    /// <summary>
    /// Leaves 50 of 120 units, so the middle, at 60, lies outside and shows the ground. The clip is
    /// taken away again, or it would cut the pictures that follow.
    /// </summary>
    private static void DrawClipped(DrawList list, Rect place)
    {
        list.Clip = place with { Width = 50 };
        Draw(list, place, null, default, Color.White);
        list.Clip = null;
    }

    /// <summary>
    /// Draws a white square that shows only where the sprite is solid. With the first pixel alone
    /// the middle is white; with all three it falls into the gap.
    /// </summary>
    private static void DrawCut(DrawList list, Rect place, Rect pixels)
    {
        list.BeginShape(Matrix3x2.Identity, place, new Sprite("shape", Gap, pixels, default));
        Draw(list, place, null, default, Color.White);
        list.EndShape();
    }

    // A black square: whatever the font, its middle is filled.
    private static void DrawCharacter(DrawList list, Rect place)
    {
        var glyph = Fonts.Source.GetGlyph(new Rune('■'), 100);
        Draw(list, place, glyph.Texture, glyph.Uv, Color.White);
    }

    /// <summary>
    /// Makes a texture one pixel high from four bytes a pixel: 8 bytes give a width of 2.
    /// </summary>
    private static PixelTexture Paint(string name, byte[] pixels)
    {
        var texture = new PixelTexture(name, pixels.Length / 4, 1);
        pixels.CopyTo(texture.Pixels, 0);
        return texture;
    }
}
